import { failureWith } from '@/core/api/failures';
import { put } from '@/core/api/http';
import { send } from '@/core/api/requests';
import type { Remote } from '@/core/api/requests';
import { dovrelPlusLogs } from '@/core/events/homeCards';
import { backTo } from '@/core/navigation/actions';
import type { AsyncAction } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { ToastController } from '@/core/toasts';
import * as slice from '@/state/dovrelPlus';
import { interest as texts } from './texts';

export const setters = {
  rentTrackAmount: slice.rentTrackAmountSet,
  financialFitnessAmount: slice.financialFitnessAmountSet,
  lockKeyAmount: slice.lockKeyAmountSet,
  tenantLiabilityAmount: slice.tenantLiabilityAmountSet,
  wholePackageAmount: slice.wholePackageAmountSet,
};
type AmountName = keyof typeof setters;
export const amountNames = Object.keys(setters) as AmountName[];

/** Pounds a month. */
type Interest = Partial<Record<AmountName, number>>;

/** Keeps up to three digits of pounds and two of pence. Some keyboards offer a comma as the point. */
export const filterAmount = (text: string) =>
  /^\d{0,3}(\.\d{0,2})?/.exec(text.replace(',', '.').replace(/[^\d.]/g, ''))?.[0] ?? '';

export const interestOf = (amounts: Record<AmountName, string>): Interest =>
  Object.fromEntries(
    amountNames.filter((name) => /\d/.test(amounts[name])).map((name) => [name, Number(amounts[name])]),
  );

type InterestResponse = { success: boolean };

const putInterest = async (body: Interest) => {
  const response = await put<InterestResponse>('/dovrel-plus/interest', body);
  if (!response?.success) throw failureWith(errors.unknownError);
  return response;
};

const registration: Remote<InterestResponse> = {
  ...slice.plusInterest,
  // The reset goes first, as it would clear the answer too.
  success: (response) => (dispatch) => {
    dispatch(slice.plusInterestReset());
    dispatch(slice.plusInterest.success(response));
  },
};

export const registerInterest = (): AsyncAction => async (dispatch, getState) => {
  dovrelPlusLogs.dpRegisterInterestBtn();
  await dispatch(send(registration, putInterest, interestOf(getState().dovrelPlus)));
  ToastController.showSuccess({ title: texts.thanks });
  dispatch(backTo('/home'));
};
