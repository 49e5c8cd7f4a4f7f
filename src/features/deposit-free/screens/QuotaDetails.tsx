/*
 * Shows a quote with its charts, benefits and the button to the next step. QuotaDetails starts the
 * load and reads the record from state.services.quoteDetails; QuoteContent turns that record into
 * the page, and nextPageOf picks from it where the main button leads. A record of type UNKNOWN
 * never gets that far, as the renter is redirected to the page for those who don't qualify.
 */
import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { backTo, goBack, push } from '@/core/navigation/actions';
import { useQuery } from '@/core/navigation/query';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { fetchTenancyAgreementWithQuote } from '@/state/shared/deposit/actions';
import type { TenancyAgreementWithQuote } from '@/state/types/tenancyRecords';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { ModalHeader } from '@/ui/headers/ModalHeader';
import { Heading } from '@/ui/Heading';
import { IconList } from '@/ui/lists/IconList';
import { Loadable } from '@/ui/loading/Loadable';
import { FormFooter } from '@/ui/page/FormFooter';
import { Page } from '@/ui/page/Page';
import { Redirect } from '@/ui/Routes';
import { Caption, LinkText, P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { Section, Sections } from '../parts/layout';
import { AverageDepositChart, CostRows } from '../parts/QuoteFigures';
import { SERVICES_PATH } from '../paths';
import { generateTitle, nextPageOf } from '../quote';
import { spendIdeaSlider, quotaDetails as texts } from '../quoteTexts';
import { PRODUCT } from '../texts';

/**
 * The benefit's flex: 1 lets its text take the width left in the list item and wrap there.
 */
const useStyles = createStyles(() => ({
  intro: { gap: 12, paddingTop: 30 },
  benefit: { flex: 1, gap: 2 },
}));

/**
 * Kept outside the component so that useLoad is handed the same function on every render.
 */
const loadQuote = () => fetchTenancyAgreementWithQuote({ isQuiet: true });

const BenefitsList = () => {
  const styles = useStyles();
  // The title serves as the key, so two benefits can't share one.
  const items = texts.benefits.map(({ title, text }) => (
    <View key={title} style={styles.benefit}>
      <P bold black>
        {title}
      </P>
      <P small>{text}</P>
    </View>
  ));
  return <IconList listItems={items} icon={{ size: 20 }} />;
};

/**
 * Draws the page from the record alone, without loading anything itself. A falsy title from
 * generateTitle falls back to the product name, and every quoteType other than STATIC, a missing
 * one included, gets the notice for renters with a Leasecard.
 */
const QuoteContent = ({ record }: { record: TenancyAgreementWithQuote }) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { quote, quoteType } = record;
  // The two figures check for a quote because the record's type allows it to be missing. The
  // links, the benefits and the footer don't need one.
  return (
    <>
      <Sections>
        <View style={styles.intro}>
          <Heading level={1} bold>
            {generateTitle(record) || PRODUCT}
          </Heading>
          <P>{texts.pageSubTitle}</P>
          <Caption>
            {quoteType === 'STATIC' ? texts.pageNotificationWithoutLeasecard : texts.pageNotificationWithLeasecard}
          </Caption>
        </View>
        <Divider />
        <Section title={texts.pageDataTitle}>
          {quote && <AverageDepositChart quote={quote} />}
          {quote && <CostRows quote={quote} />}
          <LinkText testID="deposit-compare-info" href="/deposit-free/how-we-compare">
            {texts.howWeCompareText}
          </LinkText>
        </Section>
        <Divider />
        <Section title={texts.benefitsTitle}>
          <BenefitsList />
          <LinkText testID="learn-deposit-free" href="/deposit-free/what-is-deposit-free">
            {texts.linkText}
          </LinkText>
        </Section>
        <Divider />
      </Sections>
      <FormFooter>
        <Button testID="get-deposit-free" text={texts.buttonText} onPress={() => dispatch(push(nextPageOf(record)))} />
        <Button
          type="tertiary"
          ph={0}
          testID="deposit-free-faq"
          text={spendIdeaSlider.title}
          onPress={() => dispatch(push('/services/dfi/insurance/spend-idea'))}
        />
      </FormFooter>
    </>
  );
};

/** What the insurance costs, against the cash deposit that it replaces. */
export default function QuotaDetails() {
  const dispatch = useAppDispatch();
  const { goHome } = useQuery();
  const page = useLoad(loadQuote);
  // The empty object stands in until a record is stored, so quoteType and quote can be read below
  // and are simply undefined.
  const record = useAppSelector((state) => state.services.quoteDetails) ?? {};

  // Comes after the hooks, which React needs called in the same order on every render. It tests
  // the stored record, not the load, so an UNKNOWN quote already in the store redirects at once.
  if (record.quoteType === 'UNKNOWN') return <Redirect to="/services/dfi/insurance/no-qualified" />;
  // The goHome query value decides where Back leads: to the Leasecard tab when it is set,
  // otherwise one step back. A quote already in the store makes the content known to Loadable
  // before the new load has finished.
  return (
    <>
      <ModalHeader
        newIcon
        title={PRODUCT}
        onBackPress={() => dispatch(goHome ? backTo(LEASECARD_TAB) : goBack(1, SERVICES_PATH))}
      />
      <Page scrollable whiteBackground>
        <Loadable {...page} isKnown={Boolean(record.quote)}>
          <QuoteContent record={record} />
        </Loadable>
      </Page>
    </>
  );
}
