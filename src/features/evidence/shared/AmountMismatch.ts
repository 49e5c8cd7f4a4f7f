import { useEffect } from 'react';
import { setFormErrors, touch } from '@/core/forms/forms';
import type { FormName } from '@/core/forms/forms';
import { useAppDispatch } from '@/core/store';
import type { VerifiableItem } from '@/state/types/rentRecords';
import { RENT_EVIDENCE_REASONS } from './rules';

type Props = {
  form: FormName<{ amount?: string }>;
  item: VerifiableItem;
  /** The renter has turned to documents, or there is no evidence to compare with. */
  isExcused: boolean;
};

/** Marks the amount invalid while a draft's bank evidence doesn't match it. Render it inside the amount's form. */
export const AmountMismatch = ({ form, item, isExcused }: Props) => {
  const dispatch = useAppDispatch();
  const isMismatch = item.evidenceNote?.reason === RENT_EVIDENCE_REASONS.AMOUNT_DOES_NOT_MATCH_EVIDENCE_NOTE;
  const isMarked = isMismatch && item.status === 'DRAFT' && !isExcused;
  // An edit clears the mark, so every stored item sets it anew.
  useEffect(() => {
    dispatch(setFormErrors(form, isMarked ? { amount: true } : {}));
    if (isMarked) dispatch(touch(form, 'amount'));
  }, [dispatch, form, isMarked, item]);
  return null;
};
