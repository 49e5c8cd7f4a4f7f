import { formName } from '@/core/forms/forms';
import type { FormErrors } from '@/core/forms/forms';
import { named } from '@/core/named';
import { errors } from '@/core/texts/errors';

export const DELETE_REASONS = named(
  'NO_LONGER_LOOKING',
  'CREATED_BY_MISTAKE',
  'NO_LONGER_WANT_SUBSCRIPTION',
  'OTHER',
  'NOT_SAY',
);
export type DeleteReason = keyof typeof DELETE_REASONS;

export type DeleteValues = { reason?: DeleteReason; note?: string };

/** Kept, because the confirmation page sends its values. */
export const deleteForm = formName<DeleteValues>('DeleteUser');

export const validate = ({ reason, note }: DeleteValues): FormErrors<DeleteValues> => ({
  note: reason === DELETE_REASONS.OTHER && !note && errors.required,
});
