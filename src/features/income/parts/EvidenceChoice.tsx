/*
 * Decides which way of proving an income is shown, by a chain of early returns. Existing bank
 * payments win over everything else, then open document cards hide the choice, and then the item's
 * status decides between a bank card alone and the full choice. The order matters, because the
 * later branches rely on there being no payments and no open cards.
 */
import { View } from 'react-native';
import { OpenBankingConnector } from '@/features/banks/shared/OpenBankingConnector';
import { AutomaticSources } from '@/features/evidence/shared/AutomaticSources';
import { BankTransactionsCard, MVButton, OBButton } from '@/features/evidence/shared/buttons';
import type { Evidence } from '@/features/evidence/shared/useEvidence';
import type { Warning } from '@/features/evidence/shared/useWarnModal';
import type { IncomeItem } from '@/state/incomeDetails';
import { linkedBankPath } from '../paths';
import { details as texts } from '../texts';

type Props = {
  item: IncomeItem;
  evidence: Evidence<'income'>;
  warning: Warning;
  areCardsOpen: boolean;
  hasBanks: boolean;
  analyticsInstanceId: string;
  goToBanks: () => unknown;
  onManualVerifyBtnPress: () => unknown;
};

/** The statuses in which both kinds of evidence are offered. */
const CHOOSING = ['DRAFT', 'FEEDBACK_REQUESTED', 'REJECTED', 'MANUALLY_VERIFIED'];

/** The bank evidence; while there is none, the choice between a bank and documents. */
export const EvidenceChoice = (props: Props) => {
  const { item, evidence, warning, areCardsOpen, hasBanks, analyticsInstanceId } = props;
  const goToBanks = warning.checkForWarning(props.goToBanks);
  // False once the cards are open, so nothing is rendered where the button would be.
  const toDocuments = !areCardsOpen && <MVButton onPress={props.onManualVerifyBtnPress} />;

  // Checked before the cards, so linked payments stay visible and removable even when documents
  // are open. Removal passes through the same warning as adding.
  if (evidence.payments.length > 0) {
    const remove = warning.checkForWarning(evidence.removePayment);
    return (
      <View>
        <AutomaticSources payments={evidence.payments} onAddPress={goToBanks} onDelete={remove} />
        {toDocuments}
      </View>
    );
  }
  if (areCardsOpen) return null;

  // Shared by both connectors below, so they carry the same test ID, analytics ID and return path,
  // which is built from this item's ID.
  const link = { successUrl: linkedBankPath(item.id), testID: 'verify-income-add-bank-account', analyticsInstanceId };
  // A null or undefined status becomes an empty string, which is not in the list, so such an item
  // gets the bank card and no documents button.
  if (!CHOOSING.includes(item.status ?? '')) {
    const connector = !hasBanks && <OpenBankingConnector {...link} text={texts.addBankAccount} />;
    return <BankTransactionsCard onPress={goToBanks} connector={connector} />;
  }
  // With banks already there, the button leads to them through the warning; without any, the
  // connector takes its place.
  return (
    <View>
      {hasBanks ? (
        <OBButton onPress={goToBanks} />
      ) : (
        <OpenBankingConnector {...link} type="rectangle" text={texts.verifyWithOB} />
      )}
      {toDocuments}
    </View>
  );
};
