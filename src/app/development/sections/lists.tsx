/*
 * Shows list sections, rows and cards in the states they can take. Many samples run through a list
 * of status names and render one row for each, so a new state is added by extending that list.
 * Shared base objects carry the common props and each sample spreads them, overriding what
 * differs. The handlers do nothing, and the data is fixed, so nothing here depends on an account.
 */
import { View } from 'react-native';
import experian from '@/assets/pictures/experian/small/small-dark.png';
import { sectionStatuses } from '@/core/domain/statuses';
import { getStatusPresentation } from '@/core/domain/paymentStatuses';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { P } from '@/ui/Text';
import { AppCard, BankFooter, VerifyCard } from '@/ui/forms/rows/AppCard';
import { ExplanationBlock } from '@/ui/forms/ExplanationBlock';
import { InviteItem } from '@/ui/forms/rows/InviteItem';
import { PassportItem } from '@/ui/forms/rows/PassportItem';
import { Section as List } from '@/ui/forms/rows/Section';
import { AccountItem, BankItem, ConnectItem, CustomItem, InfoItem, SectionItem } from '@/ui/forms/rows/SectionItem';
import { SourceCard } from '@/ui/forms/rows/SourceCard';
import { TrackingPaymentItem } from '@/ui/forms/rows/TrackingPaymentItem';
import { SimpleHeader } from '@/ui/headers/SimpleHeader';
import { useTheme } from '@/ui/theme';
import type { Section } from '../section';

const nothing = () => {};

/**
 * The keys are a mix of styles, such as inProgress and can_not_provide, and are the names under
 * which the texts are looked up, so they cannot be tidied on this side alone.
 */
const progressText = {
  begin: 'begin',
  inProgress: 'Continue',
  optional: 'optional',
  homeowner: 'not applicable',
  can_not_provide: "can't provide",
};
/**
 * Holds texts for PENDING and FAIL only; the other progress values have no entry.
 */
const subTitles = { PENDING: 'Being verified by our referencing team', FAIL: 'Not Verified - Action Required' };
/**
 * These names serve as row keys and appear in the row titles, so they must stay unique. DISABLED
 * additionally switches on the disabled prop in the Leasecard sample.
 */
const progress = ['NO', 'IN_PROGRESS', 'REQUIRED', 'PENDING', 'FAIL', 'DONE', 'OPTIONAL', 'HOMEOWNER', 'DISABLED'];

/**
 * The base of each tracked payment, without a status. The rent is due on day 1 and the payment
 * date is the 5th, four days later.
 */
const tracked = { month: 3, year: 2024, paymentDay: 1, paymentDate: '2024-03-05', amount: 1250 };

/**
 * A component rather than an inline sample because it calls the useTheme hook, whose result is
 * handed to each row as a prop.
 */
const Payments = () => {
  // Read once here and shared by the five rows, in which only the status differs. Their subtitle
  // comes from getStatusPresentation, and the optional chaining leaves it undefined when a status
  // has no presentation.
  const theme = useTheme();
  return (
    <View style={{ padding: 20 }}>
      <List title="Payments">
        {['PAID', 'PENDING', 'LATE', 'MISSED', 'NONE'].map((status) => (
          <TrackingPaymentItem
            key={status}
            payment={{ ...tracked, status }}
            theme={theme}
            onPress={nothing}
            setSubtitle={(payment) => getStatusPresentation(payment)?.comment}
          />
        ))}
      </List>
    </View>
  );
};

/**
 * One element reused by both agent rows, which works because React elements are immutable
 * descriptions.
 */
const person = <FontIcon name="profile-fill" size={40} />;
const job = {
  id: '1',
  title: 'Gardener',
  description: '£24,000 a year',
  description2: 'Green Fingers',
  onPress: nothing,
};
/**
 * Makes one job per status and overwrites the copied id with the status. Without that, all four
 * would keep the id '1' and could not be told apart.
 */
const jobs = ['DRAFT', 'VERIFICATION', 'MANUALLY_VERIFIED', 'REJECTED'].map((status) => ({
  ...job,
  id: status,
  status,
}));
/**
 * Common props for a source card with nothing in it. The card with jobs spreads them too and adds
 * btnText beside btnTextInitial, so both the first and the later button text are available. The
 * error card does not use them.
 */
const empty = { title: 'Your income', description: "You haven't added any yet", btnTextInitial: 'Add' };

/**
 * The row component named Section is imported as List, because the name Section is taken here by
 * the type of this export.
 */
export const section: Section = {
  title: 'Sections, rows and cards',
  samples: {
    'Rows of a menu': () => (
      <View style={{ padding: 20 }}>
        <List title="Account" onInfoIconPress={nothing} status={sectionStatuses.IN_PROGRESS}>
          <SectionItem title="Personal details" onPress={nothing} />
          <SectionItem title="Verification" status="pending" onPress={nothing} />
          <BankItem title="Connected banks" subTitle="Connect again" status="required" onPress={nothing} />
        </List>
        <List title="Contact" right={<P small>Edit</P>} error="Please check">
          <AccountItem label="Email" title="anna@renter.test" onPress={nothing} />
          <AccountItem label="Phone" title="Add your number" isEmpty add="Add" onPress={nothing} />
          <AccountItem label="Name" title="Anna Smith" disabled onPress={nothing} />
          <InfoItem label="Address" value="Main Street 5" icon="location" onPress={nothing} />
        </List>
      </View>
    ),
    // First draws an empty section for each value in sectionStatuses, then one row for each
    // progress name. The status values double as keys, so they must be distinct. progressText and
    // subTitles are spread as a pair of props and are the same for all rows; the row picks its
    // text by progress.
    Leasecard: () => (
      <View style={{ padding: 20 }}>
        {Object.values(sectionStatuses).map((status) => (
          <List key={status} title="A section" status={status} />
        ))}
        <List>
          {progress.map((name) => (
            <PassportItem
              key={name}
              title={`Income (${name})`}
              progress={name}
              disabled={name === 'DISABLED'}
              {...{ progressText, subTitles }}
              onPress={nothing}
            />
          ))}
        </List>
      </View>
    ),
    'Payments of a tracked rent': Payments,
    // The invite rows vary what is known about a person: both names, a last name alone, or a first
    // name with an image. One has an empty status together with withAddButton. Of the agent rows,
    // the first is connected and has a branch, while the second has an empty branch name, an error
    // and its own Stop button, and so makes only its content clickable.
    People: () => (
      <View style={{ padding: 20 }}>
        <List title="Guarantors">
          <InviteItem
            firstName="Anna"
            lastName="Smith"
            description="anna@renter.test"
            status="accepted"
            onPress={nothing}
          />
          <InviteItem lastName="Jones" subTitle="Pending acceptance" status="pending" onPress={nothing} />
          <InviteItem
            firstName="Ben"
            lastName="Hill"
            subTitle="Sent a request"
            status=""
            withAddButton
            onPress={nothing}
          />
          <InviteItem firstName="Experian" image={experian} status="declined" subTitle="Rejected" onPress={nothing} />
        </List>
        <List title="Agents">
          <CustomItem onPress={nothing} status="accepted">
            <ConnectItem
              leftIcon={person}
              companyName="Homes and Gardens of East Anglia"
              branchName="Ely"
              link="Connected"
            />
          </CustomItem>
          <CustomItem onPress={nothing} clickableContent footer={<P small>Asked for your income</P>}>
            <ConnectItem
              leftIcon={person}
              email="agent@homes.test"
              companyName="Homes"
              branchName=""
              errorMessage="Stopped"
            />
            <Button text="Stop" type="secondary" height="small" fontSize={13} shouldGrow={false} onPress={nothing} />
          </CustomItem>
        </List>
      </View>
    ),
    'Cards of sources': () => (
      <View style={{ padding: 20 }}>
        <SourceCard {...empty} />
        <SourceCard {...empty} btnText="Add another" sources={jobs} footer="We check each of them." />
        <SourceCard {...empty} isLoading />
        <SourceCard title="Your income" error="We could not load your income." />
      </View>
    ),
    'Other cards': () => (
      <View style={{ gap: 20, padding: 20 }}>
        <AppCard onPress={nothing} style={{ padding: 20 }}>
          <P>A card to press</P>
        </AppCard>
        <VerifyCard
          title="Connect your bank"
          info="2 min"
          infoIcon="light"
          subTitle="We read your last three months. "
          postSubBoldTitle="Nothing is ever paid."
        >
          <Button text="Connect" onPress={nothing} />
          <BankFooter onPress={nothing} />
        </VerifyCard>
        <ExplanationBlock text="You can change this later." />
        <ExplanationBlock error text="The username or password are incorrect." />
      </View>
    ),
    'Simple headers': () => (
      <>
        <SimpleHeader title="Guarantors" options={{ goBack: nothing, onClose: nothing, theme: 'default' }} />
        <SimpleHeader title="Guaranteed Renters" options={{ goBack: nothing, onClose: nothing }} />
      </>
    ),
  },
};
