/*
 * Holds two alternative bodies for an income's page, both built around a form with the name made
 * from the item's ID. The simple one only ties submitting to a redirect. The full one starts the
 * form from the stored item, saves through the amount fields, and keeps one flag that says whether
 * the document cards are open. That flag and one warning object are passed down, so the amount,
 * the bank choice and the documents act on the same state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Form } from '@/core/forms/Form';
import { replace } from '@/core/navigation/actions';
import { makeQuery } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { AmountMismatch } from '@/features/evidence/shared/AmountMismatch';
import { MessageCard } from '@/features/evidence/shared/MessageCard';
import { RENT_EVIDENCE_REASONS } from '@/features/evidence/shared/rules';
import type { Evidence } from '@/features/evidence/shared/useEvidence';
import { useWarnModal, WarnDialog } from '@/features/evidence/shared/useWarnModal';
import type { IncomeItem } from '@/state/incomeDetails';
import { Divider } from '@/ui/Divider';
import { PageText } from '@/ui/page/PageContent';
import { amountFormOf, toAmountValues, validateAmount } from '../amountForm';
import { confirmed } from '../paths';
import { isDocumentsOnly, startsInFuture, verificationTypeOf } from '../rules';
import { details as texts } from '../texts';
import { AmountFields } from './AmountFields';
import { Verify } from './Verify';

type Props = { item: IncomeItem; evidence: Evidence<'income'> };

/** The body for a student without grants and loans. */
export const NothingToProve = ({ item, evidence }: Props) => {
  // The form has no fields and no validation. It is there to run the evidence's submit under the
  // item's form name and to leave for the confirmation once that succeeds.
  const dispatch = useAppDispatch();
  return (
    <Form name={amountFormOf(item)} onSubmit={evidence.submit} onSuccess={() => dispatch(replace(...confirmed))}>
      <Divider mt={20} mb={14} />
      <PageText>{texts.nothingToProve}</PageText>
    </Form>
  );
};

/**
 * One sign is enough: an upload, a note or message, a reason that asks for documents, a source
 * that allows nothing else, or a job that has yet to start. An empty message history has length 0
 * and doesn't count.
 */
const needsDocuments = ({ item, evidence }: Props) =>
  evidence.hasUploads ||
  Boolean(item.additionalInformation || item.messageHistory?.length) ||
  item.evidenceNote?.reason === RENT_EVIDENCE_REASONS.UPLOAD_MANUAL_DOCUMENTS ||
  isDocumentsOnly(item.source) ||
  startsInFuture(item.employment);

/** The team's messages, the amount and the evidence. */
export const IncomeBody = (props: Props) => {
  const { item, evidence } = props;
  const dispatch = useAppDispatch();
  const isSelfCertified = useAppSelector((state) => state.auth.user.selfCertified);
  const warning = useWarnModal(item.status);
  // Taken once: a save's response must not replace what has been typed since.
  const [initial] = useState(() => toAmountValues(item));
  const [areCardsOpen, setCardsOpen] = useState(false);
  // State is set during render, so React renders again at once instead of first showing the closed
  // cards. The check of the flag is what stops this from looping. Nothing here sets the flag back
  // to false, so the cards stay open even if the sign that opened them goes away.
  if (!areCardsOpen && needsDocuments(props)) setCardsOpen(true);

  const form = amountFormOf(item);
  // Receives the result of the submit, so the success page is chosen by the new status and not by
  // the one still held in the item.
  const showSuccess = (status: string) => {
    const query = makeQuery({ verificationType: verificationTypeOf(status, isSelfCertified) });
    dispatch(
      replace(`/success/income${query}`, { jobsAmount: item.employmentSituation?.jobsAmount, source: item.source }),
    );
  };
  // A mismatch between amount and payments is excused while documents are open or there are no
  // payments to compare with. Self-certified users don't see the verification part while the item
  // is a draft or submitted, but they do in other statuses, such as 'REJECTED'.
  return (
    <>
      <MessageCard messages={item.messageHistory} />
      <Divider mt={18} mb={22} />
      <Form
        name={form}
        initial={initial}
        isAutosaved
        // An amount can't be saved without its frequency. Until then it waits here, as during a visit to the bank.
        isKept={!item.frequency}
        validate={(values) => validateAmount(values, item)}
        onSubmit={evidence.submit}
        onSuccess={showSuccess}
      >
        <AmountFields {...props} warning={warning} />
        <AmountMismatch form={form} item={item} isExcused={areCardsOpen || evidence.payments.length === 0} />
      </Form>
      {isSelfCertified && (item.status === 'DRAFT' || item.status === 'SUBMITTED') ? null : (
        <View style={{ marginTop: 24 }}>
          <Verify {...props} warning={warning} areCardsOpen={areCardsOpen} openCards={() => setCardsOpen(true)} />
        </View>
      )}
      <WarnDialog kind="income" warning={warning} />
    </>
  );
};
