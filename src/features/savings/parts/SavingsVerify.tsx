import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { onlyManualAccountTypes } from '@/core/domain/savings';
import { approveStatuses } from '@/core/domain/statuses';
import { pounds } from '@/core/formatters';
import { push } from '@/core/navigation/actions';
import { makeQuery } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { categorizationPath, uploadPath } from '@/features/documents/shared/paths';
import { AutomaticSources } from '@/features/evidence/shared/AutomaticSources';
import { MVButton, OBButton } from '@/features/evidence/shared/buttons';
import { AdditionalInformation, EvidenceForm } from '@/features/evidence/shared/EvidenceForm';
import { FilesUploadSection } from '@/features/evidence/shared/FilesUploadSection';
import { ItemVerification } from '@/features/evidence/shared/ItemVerification';
import { ReminderOB } from '@/features/evidence/shared/ReminderOB';
import type { Evidence } from '@/features/evidence/shared/useEvidence';
import type { Warning } from '@/features/evidence/shared/useWarnModal';
import type { SavingsItem } from '@/state/savings';
import { getConnections } from '@/state/shared/banks/connections';
import type { AutomaticVerificationItem } from '@/state/types/rentRecords';
import { Loader } from '@/ui/loading/Loader';
import { bankPath } from '../paths';
import { savingsVerify as texts } from '../texts';

type Props = { item: SavingsItem; evidence: Evidence<'savings'>; warning: Warning };

const describeBank = ({ bankName = '', amount }: AutomaticVerificationItem) => ({
  title: bankName,
  description: `${pounds(amount)}  ${texts.available}`,
});

const Documents = ({ item, evidence, warning }: Props) => {
  const dispatch = useAppDispatch();
  const area = { source: 'SAVINGS', frequency: 'OTHER', section: 'savings', sectionItemId: item.id } as const;
  return (
    <>
      <FilesUploadSection
        source={area.source}
        frequency={area.frequency}
        goToDocumentsCategories={() => dispatch(push(categorizationPath(area)))}
        goToUploadedDocuments={(key) => dispatch(push(uploadPath(area, key)))}
      />
      <EvidenceForm evidence={evidence}>
        <AdditionalInformation kind="savings" onEdit={evidence.saveMessage} onFocus={warning.checkForWarning()} />
      </EvidenceForm>
    </>
  );
};

/** The evidence of a saving: a bank's balances where its type allows them, and documents. */
export const SavingsVerify = (props: Props) => {
  const { item, evidence, warning } = props;
  const { id, type = 'OTHER', status = '' } = item;
  const dispatch = useAppDispatch();
  const banks = useLoad(getConnections, type);
  const isBankAllowed = !onlyManualAccountTypes.includes(type);
  const areDocumentsWanted = !isBankAllowed || evidence.hasUploads || Boolean(item.additionalInformation);
  const [areDocumentsOpen, setDocumentsOpen] = useState(false);
  if (areDocumentsWanted && !areDocumentsOpen) setDocumentsOpen(true);
  if (banks.isLoading) return <Loader />;

  const goToBanks = () => dispatch(push(bankPath(id) + makeQuery({ savingsType: type })));
  const hasBank = evidence.payments.length > 0;
  const isBankOffered = isBankAllowed && !hasBank;
  return (
    <ItemVerification title={texts.title} badge={{ status, texts: texts.status }} evidenceNote={item.evidenceNote}>
      {isBankAllowed && hasBank && (
        <AutomaticSources
          payments={evidence.payments}
          describe={describeBank}
          onAddPress={warning.checkForWarning(goToBanks)}
          onDelete={warning.checkForWarning(evidence.removePayment)}
        />
      )}
      {isBankOffered && !areDocumentsOpen && <OBButton onPress={warning.checkForWarning(goToBanks)} />}
      {areDocumentsOpen && <Documents {...props} />}
      {areDocumentsOpen && isBankOffered && <ReminderOB onPress={goToBanks} />}
      {!areDocumentsOpen && !approveStatuses.includes(status) && <MVButton onPress={() => setDocumentsOpen(true)} />}
    </ItemVerification>
  );
};
