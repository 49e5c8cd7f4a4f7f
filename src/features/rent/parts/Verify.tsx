/*
 * Shows how a rent can be proven: payments from a bank, a way to connect one, or documents. The
 * item and its evidence are reduced to facts, layoutOf turns these and the flow into a layout, and
 * the JSX renders that layout. goToBanks and the removal of a payment run through the warning
 * first. Turning the bank down is reported upwards, where isWithoutBank is kept.
 */
import { useLoad } from '@/core/api/useLoad';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { OpenBankingConnector } from '@/features/banks/shared/OpenBankingConnector';
import { AutomaticSources } from '@/features/evidence/shared/AutomaticSources';
import { BankTransactionsCard } from '@/features/evidence/shared/buttons';
import { ItemVerification } from '@/features/evidence/shared/ItemVerification';
import type { Evidence } from '@/features/evidence/shared/useEvidence';
import type { Warning } from '@/features/evidence/shared/useWarnModal';
import { getConnections } from '@/state/shared/banks/connections';
import type { RentItem } from '@/state/types/rentRecords';
import { Button } from '@/ui/Button';
import { Loader } from '@/ui/loading/Loader';
import { layoutOf } from '../flows';
import type { Flow } from '../flows';
import { bankPath, transactionsPath } from '../paths';
import { badgeStatus } from '../rules';
import { rentVerify as texts, withoutBank } from '../texts';
import { DocumentBlock } from './DocumentBlock';
import { logWithoutBankTap, StartButtons } from './StartButtons';
import { useRentRoute } from './useRentRoute';

type Props = {
  item: RentItem;
  evidence: Evidence<'rent'>;
  warning: Warning;
  flow: Flow;
  isWithoutBank: boolean;
  onWithoutBank: () => void;
};

const small = { type: 'secondary', height: 'medium', fontSize: 14 } as const;

/** The evidence of a rent, in the flow that the back end chose for it. */
export const Verify = ({ item, evidence, warning, flow, isWithoutBank, onWithoutBank }: Props) => {
  const dispatch = useAppDispatch();
  const { callbackUrl } = useRentRoute();
  // A failure has its toast, and must not keep the renter from their documents.
  const banks = useLoad(getConnections);
  // Decides between going to the page of connected banks and linking a first one with the
  // connector.
  const hasBanks = useAppSelector((state) => state.plaidConnections.data.length > 0);
  const isSelfCertified = useAppSelector((state) => state.auth.user.selfCertified);
  // Must stay below the hooks, which React needs to run in the same order in each render. Waiting
  // also keeps the connector from being offered to a renter whose banks are still loading.
  if (banks.isLoading) return <Loader />;

  const { payments, documents } = evidence;
  // For example, an EXTENDED draft without payments or documents gets the bank block 'start'. Once
  // isWithoutBank is true it gets no bank block but the 'addTransactions' note button, and a first
  // document then brings the bank back as 'card'.
  const facts = { ...item, hasPayments: payments.length > 0, hasDocuments: documents.length > 0, isWithoutBank };
  const { note, noteButton, status, statusIcon, hidesBadge, bank } = layoutOf(flow, facts);
  const goToBanks = warning.checkForWarning(() => dispatch(push(bankPath(item.id, callbackUrl))));
  // No connection is known yet, so transactionsPath is called without one and puts [ID] in the
  // URL.
  const connector = (text: string) => (
    <OpenBankingConnector
      type="primary"
      height="medium"
      fontSize={14}
      text={text}
      testID="add-bank-account"
      successUrl={transactionsPath(item, callbackUrl)}
    />
  );
  // Logs the tap itself because no StartButtons dialog is involved. StartButtons gets the plain
  // onWithoutBank, or its tap would count twice.
  const turnDown = () => {
    onWithoutBank();
    logWithoutBankTap(flow);
  };
  const noteButtons = {
    addTransactions: { ...small, text: texts.addTransactions, onPress: goToBanks },
    withoutBank: { ...small, text: withoutBank[flow].button, onPress: turnDown },
  };

  // bank has one value at a time, so at most one of the three bank blocks shows. Documents are
  // independent of it: in the EXTENDED flow they can appear beneath the payments once
  // isWithoutBank is true.
  return (
    <ItemVerification
      title={texts.title}
      withLightning
      badge={hidesBadge ? undefined : { status: badgeStatus(item.status, isSelfCertified), texts: texts.status }}
      status={status}
      statusIcon={statusIcon}
      evidenceNote={note}
      noteButton={noteButton && noteButtons[noteButton]}
    >
      {bank === 'payments' && (
        <AutomaticSources
          payments={payments}
          onAddPress={goToBanks}
          onDelete={warning.checkForWarning(evidence.removePayment)}
        />
      )}
      {bank === 'card' && (
        <BankTransactionsCard onPress={goToBanks} connector={!hasBanks && connector(texts.addAccount)} />
      )}
      {bank === 'start' && (
        <StartButtons flow={flow} onOpenBanking={goToBanks} onWithoutBank={onWithoutBank}>
          {hasBanks ? (
            <Button height="medium" fontSize={14} text={texts.letsGo} onPress={goToBanks} />
          ) : (
            connector(texts.letsGo)
          )}
        </StartButtons>
      )}
      {flow === 'EXTENDED' && isWithoutBank && <DocumentBlock evidence={evidence} warning={warning} />}
    </ItemVerification>
  );
};
