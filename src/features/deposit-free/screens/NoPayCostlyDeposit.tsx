/*
 * Explains the deposit by setting its amount beside the cost of the policy. The agreement is
 * requested for the id from useAgreementId, but its figures are read from
 * state.dfiInviteToRent.agreementData, so the page has to decide whether the stored data belongs
 * to that id. The description and the chart depend on that answer and on a quote; the remaining
 * texts are constant.
 */
import { View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { formatValue } from '@/core/formatters';
import { useAppSelector } from '@/core/store';
import { Loadable } from '@/ui/loading/Loadable';
import { FormPage } from '@/ui/page/FormPage';
import { P, PrimaryText } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { getTenancyAgreement } from '../actions';
import { noPayCostlyDeposit as texts } from '../infoTexts';
import { Fact, HelpButton, InfoHeader, Section, Sections } from '../parts/layout';
import { useAgreementId } from '../parts/useAgreementId';

const useStyles = createStyles((theme) => ({
  chart: { gap: 4 },
  bar: {
    justifyContent: 'center',
    minHeight: 44,
    padding: 8,
    borderRadius: 8,
    backgroundColor: theme.primaryVeryLight,
  },
  cost: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  square: { width: 44, height: 44, borderRadius: 8, backgroundColor: theme.primaryDark },
}));

/** The deposit beside the cost of the policy. It isn't drawn to scale. */
const DfiBenefitChart = ({ totalCost, dfiCost }: { totalCost: string; dfiCost: string }) => {
  // Both amounts arrive already formatted, so this component can't compare them or size anything
  // by them. The sentence in the bar is split in two texts so that the amount between them can
  // have its own style.
  const styles = useStyles();
  return (
    <View style={styles.chart}>
      <View style={styles.bar}>
        <P small align="center">
          {texts.chartText[0]} <PrimaryText>{totalCost}</PrimaryText> {texts.chartText[1]}
        </P>
      </View>
      <View style={styles.cost}>
        <View style={styles.square} />
        <Fact label={texts.chartCostText} value={dfiCost} />
      </View>
    </View>
  );
};

export default function NoPayCostlyDeposit() {
  const id = useAgreementId();
  const page = useLoad(getTenancyAgreement, id);
  // A stored agreement with the same id counts as known even while the load runs or after it
  // fails. With id "a" and "b" in the store, the figures wait until loading has ended without an
  // error.
  const { quote, tenancyAgreement } = useAppSelector((state) => state.dfiInviteToRent.agreementData);
  // The invitation has usually loaded it already; a link may have left another agreement in the store.
  const isKnown = tenancyAgreement?.tenancyId === id || (!page.isLoading && !page.error);
  // Computed before the quote is checked, so formatValue may be given undefined here. The result
  // is used solely where a quote exists.
  const deposit = formatValue(quote?.cashDepositAmount);
  return (
    <>
      <InfoHeader title={texts.header} />
      <FormPage
        title={texts.title}
        text={isKnown && quote ? texts.description(deposit) : undefined}
        hasBorderBottom={false}
        footer={<HelpButton text={texts.questionsText} />}
      >
        <Sections>
          <Loadable {...page} isKnown={isKnown}>
            {quote && <DfiBenefitChart totalCost={deposit} dfiCost={formatValue(quote.amount)} />}
          </Loadable>
          <P>{texts.underChartText}</P>
          <Section title={texts.subTitle}>
            <P>{texts.think1}</P>
            <P>{texts.think2}</P>
          </Section>
        </Sections>
      </FormPage>
    </>
  );
}
