/*
 * Chooses between an invitation to start a Leasecard and a summary of the renter's own. The choice
 * depends on the passport statuses in the store, and the chosen card gets what it needs from them
 * as props. Each card logs its own pair of events, so switching from one to the other counts as a
 * new impression. The summary opens the Leasecard tab, while the next step sits in a footer
 * outside that link.
 */
import { Image, Pressable, View, useWindowDimensions } from 'react-native';
import brand from '@/assets/pictures/home/leasecard-brand.png';
import person from '@/assets/pictures/home/leasecard-person.png';
import { formatPayment } from '@/core/formatters';
import { makeFullName } from '@/core/domain/fullName';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppSelector } from '@/core/store';
import { InstantScreeningNavigator } from '@/features/leasecard/shared/InstantScreeningNavigator';
import { getCurrentStep } from '@/features/leasecard/shared/nextStep';
import {
  CardBody,
  CardFooter,
  CardLabel,
  CardRow,
  CardValue,
  cardStatusSelector,
} from '@/features/leasecard/shared/userCard';
import type { PassportStatuses } from '@/state/types/passportStatuses';
import { StyledText } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { linkProps } from '@/ui/linkProps';
import { createStyles } from '@/ui/theme';
import { cards, creditScoreStatus } from '../texts';
import { HomeCard, useCardEvents } from './HomeCard';
import { Status } from './Status';

const { passport: invitation, passportCard } = cards;
/**
 * Takes the place of a figure that isn't known yet, so both columns keep their line.
 */
const unknown = '...';

const useStyles = createStyles((theme) => ({
  letsGo: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: 33,
    paddingHorizontal: 24,
    borderRadius: 17,
    backgroundColor: theme.primaryText,
  },
  letsGoText: { ...faces.medium, color: theme.white, fontSize: 14 },
  body: { marginTop: 0 },
  head: { marginBottom: 4 },
  // Stays at the right when large text wraps it onto its own line.
  rating: { flexGrow: 1 },
  brand: { width: 27, height: 29 },
  bigBrand: { width: 33, height: 35 },
}));

const LCInitialCard = ({ isGuarantor }: { isGuarantor: boolean }) => {
  const styles = useStyles();
  // Differs from the event name in LCUserCard, which is how the two states are told apart in
  // analytics.
  const logTap = useCardEvents({ fullName: 'homeCardLcDefault', panelName: 'homeCardLc', state: 'Default' });
  // Takes the guarantor texts out, so the rest can be spread into HomeCard as plain renter texts.
  const { badge, guarantor, ...renter } = invitation;
  // Both branches end up with the same shape. Renters get a blank `letsGo`, which drops the button
  // below; guarantors get their own texts with it.
  const { letsGo, ...texts } = isGuarantor ? guarantor : { ...renter, letsGo: '' };
  // The button inside is only a view, because HomeCard is already one link.
  return (
    <HomeCard isPrimary badge={badge} {...texts} image={person} href="/education/leasecard?url=home" onPress={logTap}>
      {letsGo ? (
        <View style={styles.letsGo}>
          <StyledText style={styles.letsGoText}>{letsGo}</StyledText>
        </View>
      ) : null}
    </HomeCard>
  );
};

/** The affordable rent and the credit band. */
const Figures = ({ passport, isBig }: { passport: PassportStatuses; isBig: boolean }) => {
  const styles = useStyles();
  const { creditCheckState: credit, rentAndIncomeState } = passport;
  // An amount of 0 is treated like a missing one and shows the dots.
  const amount = rentAndIncomeState.monthlyRentAffordability;
  // The credit check's status comes first, so a status with a text of its own hides the score.
  // Otherwise the score's band is looked up, and when neither has a text the dots appear. For
  // example, a status without an entry and a known band show the band's text.
  const rating =
    creditScoreStatus[credit.status ?? ''] ?? creditScoreStatus[credit.creditScore?.creditScoreRate ?? ''] ?? unknown;
  return (
    <CardRow>
      <View>
        <CardLabel isBig={isBig}>{passportCard.ra}</CardLabel>
        <CardValue isBig={isBig}>{amount ? `${formatPayment({ amount, digits: false })} p/m` : unknown}</CardValue>
      </View>
      <View style={styles.rating}>
        <CardLabel isBig={isBig} align="right">
          {passportCard.cc}
        </CardLabel>
        <CardValue isBig={isBig} align="right">
          {rating}
        </CardValue>
      </View>
    </CardRow>
  );
};

const LCUserCard = ({ passport }: { passport: PassportStatuses }) => {
  const styles = useStyles();
  // Strictly above 414, so a window of exactly 414 keeps the small sizes. The flag goes to each
  // part of the card, to keep labels, values and status in scale.
  const isBig = useWindowDimensions().width > 414;
  const user = useAppSelector((state) => state.auth.user);
  const status = useAppSelector(cardStatusSelector);
  const logTap = useCardEvents({ fullName: 'homeCardLcInfo', panelName: 'homeCardLc', state: 'Info' });
  // The banner checks this too; without it the panel would be empty.
  const hasNextStep = getCurrentStep(passport, { selfCertified: user.selfCertified }).step !== undefined;
  // The footer is a sibling of the link, not a child, so a press on the next step doesn't also
  // open the Leasecard tab or log a card tap.
  return (
    <View>
      <Pressable {...linkProps({ href: LEASECARD_TAB, onPress: logTap })}>
        <CardBody isBig={isBig} style={styles.body}>
          <CardRow isHead style={styles.head}>
            <Image source={brand} alt="" resizeMode="contain" style={[styles.brand, isBig && styles.bigBrand]} />
            <Status status={status} isBig={isBig} />
          </CardRow>
          <CardLabel isBig={isBig}>{passportCard.lc}</CardLabel>
          <CardValue isBig={isBig} isMain>
            {makeFullName(user)}
          </CardValue>
          <Figures passport={passport} isBig={isBig} />
        </CardBody>
      </Pressable>
      {hasNextStep && (
        <CardFooter>
          <InstantScreeningNavigator withImage={false} />
        </CardFooter>
      )}
    </View>
  );
};

/** A summary of the Leasecard with its next step, or an invitation to start one. */
export const LCCard = () => {
  const passport = useAppSelector((state) => state.statuses.passport);
  // Both conditions must hold. A renter who hasn't started but has pending connections gets the
  // summary, not the invitation.
  const isNew = passport.leasecardInstantState.status === 'NOT_STARTED' && !passport.pendingConnections;
  return isNew ? <LCInitialCard isGuarantor={passport.isGuarantor} /> : <LCUserCard passport={passport} />;
};
