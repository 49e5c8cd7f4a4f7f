/*
 * Shows how an income can be proved: a choice between bank payments and documents and, once the
 * cards are open, the upload and message cards below it. Verify loads the bank connections and a
 * general note, lets noteOf decide which note applies, and passes down the callbacks that navigate
 * or open the cards. Whether the cards are open is the parent's state, changed through openCards;
 * local state holds only the analytics id and whether the user is being asked for a reason.
 */
import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { generateRandomString } from '@/core/formatters';
import { selectFieldValue } from '@/core/forms/forms';
import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { categorizationPath, uploadPath } from '@/features/documents/shared/paths';
import { AdditionalInformation, EvidenceForm } from '@/features/evidence/shared/EvidenceForm';
import { FilesUploadSection } from '@/features/evidence/shared/FilesUploadSection';
import { ItemVerification } from '@/features/evidence/shared/ItemVerification';
import { ReminderOB } from '@/features/evidence/shared/ReminderOB';
import { shortfallOf } from '@/features/evidence/shared/rules';
import type { Evidence } from '@/features/evidence/shared/useEvidence';
import type { Warning } from '@/features/evidence/shared/useWarnModal';
import type { IncomeItem } from '@/state/incomeDetails';
import { getConnections } from '@/state/shared/banks/connections';
import { Loadable } from '@/ui/loading/Loadable';
import { amountFormOf } from '../amountForm';
import { bankPath } from '../paths';
import { isDocumentsOnly, startsInFuture } from '../rules';
import { details as texts } from '../texts';
import { EvidenceChoice } from './EvidenceChoice';
import { ReasonNotSpecifyOB } from './ReasonNotSpecifyOB';
import { useGeneralNote } from './useGeneralNote';

type Props = { item: IncomeItem; evidence: Evidence<'income'>; warning: Warning };

const DocumentCards = ({ item, evidence, warning, goToBanks }: Props & { goToBanks: () => unknown }) => {
  const dispatch = useAppDispatch();
  // Read from the amount form and not from the item, so the upload section follows the frequency
  // chosen there. Before a choice is made it is 'OTHER'.
  const frequency = useAppSelector((state) => selectFieldValue(state, amountFormOf(item), 'frequency')) ?? 'OTHER';
  // Both document paths are built from this one object, so the category page and the upload page
  // agree on the income and frequency they serve.
  const area = { source: item.source, frequency, section: 'income', sectionItemId: item.id };
  // Students, other sources and jobs that have not started yet get no reminder about the bank. For
  // the rest it shows only until there is a payment among the evidence.
  const canUseBank = !isDocumentsOnly(item.source) && !startsInFuture(item.employment);
  return (
    <EvidenceForm evidence={evidence}>
      <FilesUploadSection
        source={item.source}
        frequency={frequency}
        goToDocumentsCategories={() => dispatch(push(categorizationPath(area)))}
        goToUploadedDocuments={(category) => dispatch(push(uploadPath(area, category)))}
      />
      <AdditionalInformation kind="income" onFocus={warning.checkForWarning()} onEdit={evidence.saveMessage}>
        {canUseBank && evidence.payments.length === 0 && <ReminderOB onPress={goToBanks} />}
      </AdditionalInformation>
    </EvidenceForm>
  );
};

/**
 * The order of the checks matters: a future start gives no note at all, an untouched draft gives
 * the general note, and otherwise the item's own note decides.
 */
const noteOf = ({ item, evidence }: Props, generalNote?: string) => {
  if (startsInFuture(item.employment)) return undefined;
  // One document is enough to leave this state: 1 document and 0 payments add up to 1, so a draft
  // then shows its own note if it has one.
  const isStart = item.status === 'DRAFT' && evidence.documents.length + evidence.payments.length === 0;
  if (isStart) return { type: 'info', note: generalNote };
  // The item's note keeps its other properties, and only a missing or empty text is replaced by
  // the general one.
  return item.evidenceNote ? { ...item.evidenceNote, note: item.evidenceNote.note || generalNote } : undefined;
};

const newInstanceId = (userId: unknown) => `${userId}_${generateRandomString()}_${Date.now()}`;

/** "Verify this Income": bank payments, or documents with a message. */
export const Verify = (props: Props & { areCardsOpen: boolean; openCards: () => void }) => {
  const { item, evidence, areCardsOpen, openCards } = props;
  const dispatch = useAppDispatch();
  const banks = useLoad(getConnections);
  // When the list is unknown, the bank page is the place that can load it again.
  const hasBanks = useAppSelector((state) => state.plaidConnections.data.length > 0) || banks.error !== '';
  const userId = useAppSelector((state) => state.auth.user.id);
  // The initialiser function keeps one id while the component stays mounted. Calling newInstanceId
  // directly in the body would give a new id on each render, and the event below would no longer
  // match the id given to EvidenceChoice.
  const [analyticsInstanceId] = useState(() => newInstanceId(userId));
  const [isAskingWhy, setAskingWhy] = useState(false);
  // Null has to become undefined here, because the hook's default of 'OTHER' applies only to
  // undefined.
  const general = useGeneralNote(item.source, item.frequency ?? undefined);

  const goToBanks = () => dispatch(push(bankPath(item.id)));
  const turnToDocuments = () => {
    // The reason is asked only for an employed income that is flagged for it; otherwise the cards
    // open at once. Both events are logged either way, without waiting for them.
    if (item.isNeedToSpecifyUnableToUseOBReason && item.source === 'EMPLOYED') setAskingWhy(true);
    else openCards();
    void Analytics.logEvent('lcIncomeManualEvidenceTap');
    void Analytics.logEvent('nestedEvent', { name: 'verifyWithManualClicked', customParameter1: analyticsInstanceId });
  };

  // isAskingWhy is not reset after the answer: openCards makes areCardsOpen true, which ends this
  // branch. The return has to stay below the hooks, which must run in the same order on every
  // render.
  if (isAskingWhy && !areCardsOpen) return <ReasonNotSpecifyOB afterReqSuccess={openCards} />;
  const note = noteOf(props, general.note);
  // While the note is hidden it cannot move the cards, so they appear without waiting for it. With
  // payments present the note is visible, and the cards wait until its first request has ended.
  const isNoteHidden = areCardsOpen && evidence.payments.length === 0;
  return (
    // Only the choice between a bank and documents depends on the banks.
    <Loadable {...banks} isLoading={banks.isLoading && !areCardsOpen} error="">
      <ItemVerification
        title={item.source === 'STUDENT' ? '' : texts.verifyThisIncome}
        badge={{ status: item.status, texts: texts.status }}
        status={shortfallOf(note)}
        evidenceNote={note}
        hideMessage={isNoteHidden}
      >
        <EvidenceChoice
          {...props}
          hasBanks={hasBanks}
          analyticsInstanceId={analyticsInstanceId}
          goToBanks={goToBanks}
          onManualVerifyBtnPress={turnToDocuments}
        />
        {/* The note must not push these down. */}
        {areCardsOpen && (isNoteHidden || !general.isLoading) && <DocumentCards {...props} goToBanks={goToBanks} />}
      </ItemVerification>
    </Loadable>
  );
};
