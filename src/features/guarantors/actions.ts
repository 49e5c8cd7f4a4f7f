/*
 * Async actions for the user's guarantors, and for single renters they guarantee. Reads go through
 * `load` and writes through `send`, each paired with a slice entry that receives the outcome;
 * dates are formatted on the way in. Actions that navigate do so only after their request has
 * succeeded, so a failure leaves the user on the same screen.
 */
import { reportUnexpected } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import { SubmissionError } from '@/core/forms/forms';
import { getRentGuarantorRedirectLink } from '@/core/links';
import { backTo, replace } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { openURLLater } from '@/core/navigation/openUrlLater';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { Analytics } from '@/core/services/analytics';
import type { AsyncAction } from '@/core/store';
import { errors } from '@/core/texts/errors';
import * as slice from '@/state/connections';
import * as shared from '@/state/shared/connections/api';
import { inviteHousingHand } from '@/state/shared/connections/guarantors';
import { getUserPhoneValidation, isPhoneRefused } from '@/state/shared/session/api';
import * as api from './api';
import { guarantorDateFormatter } from './rules';
import type { Invitation } from './rules';

/**
 * The strict comparison makes an answer without the field count as not available.
 */
const fetchAvailability = async () => (await api.getHousingHandAvailability()).housingHandAvailable === true;
const fetchGuarantor = async (id: string) => guarantorDateFormatter(await api.getGuarantor(id));
const fetchRenter = async (id: string) => guarantorDateFormatter(await api.getRenter(id));

export const getHousingHandAvailability = () =>
  load({ ...slice.housingHandAvailability, isQuiet: true }, fetchAvailability);
export const getGuarantor = (id: string) => load(slice.oneGuarantor, fetchGuarantor, id);
export const getRenters = () => load({ ...slice.rentersList, isQuiet: true }, api.getRentersList);
export const getRenter = (id: string) => load({ ...slice.oneRenter, isQuiet: true }, fetchRenter, id);

/** Loads the guarantors, and whether the guarantor service is on offer. The list also works without the latter. */
export const getGuarantors = (): AsyncAction => async (dispatch) => {
  // Both loads start together. Only the second has a `catch`, so a failed guarantor list still
  // rejects the whole action.
  await Promise.all([
    dispatch(load({ ...slice.guarantorsList, isQuiet: true }, shared.getGuarantorsList)),
    dispatch(load(slice.housingHandAvailability, fetchAvailability)).catch(reportUnexpected),
  ]);
};

const invite = async (invitation: shared.GuarantorInvitation) => {
  await shared.inviteGuarantor(invitation);
};

/** Invites a person, once the back end has accepted their phone number. */
export const inviteGuarantor =
  ({ email, firstName, lastName, phone }: Invitation): AsyncAction =>
  async (dispatch) => {
    // A refused number becomes an error on the `phone` field; other failures pass on unchanged.
    // Either way the invitation isn't sent.
    const { number, type, countryCode } = await getUserPhoneValidation(phone).catch((failure: unknown) => {
      throw isPhoneRefused(failure) ? new SubmissionError<Invitation>({ phone: errors.errorPhoneCode }) : failure;
    });
    // The number returned by the check is sent, not the one typed. Empty type or country code
    // becomes `undefined`.
    const checked = { validPhone: number, phoneType: type || undefined, countryCode: countryCode || undefined };
    await dispatch(send(slice.guarantorInvitation, invite, { email, firstName, lastName, ...checked }));
  };

/** Applies to the guarantor service and opens its site, which knows the renter by the application's id. */
export const applyToHousingHand = (): AsyncAction => async (dispatch, getState) => {
  // Kept as a promise, because `openURLLater` is handed a link that is still pending. Awaiting the
  // same promise again below gives the id for the success page without applying twice.
  const application = inviteHousingHand();
  await openURLLater(application.then(({ id }) => getRentGuarantorRedirectLink({ userId: id })));
  void Analytics.logEvent('hhHasApplied', { userId: getState().auth.user.id });
  dispatch(replace(path('/success/housing-hand/:id', await application)));
};

/**
 * Returns the id so that the removal's result says who was removed.
 */
const remove = async (id: string) => {
  await shared.deleteGuarantor(id);
  return id;
};

/** Removes a guarantor and leads to the list; after the last one, to the Leasecard. The caller reloads the list. */
export const deleteGuarantor =
  (id: string): AsyncAction =>
  async (dispatch, getState) => {
    // Read before the removal, since the list in the store may be shorter afterwards. One
    // guarantor leads to the Leasecard, two lead back to the list.
    const isLast = getState().connections.guarantors.length === 1;
    await dispatch(send(slice.guarantorRemoval, remove, id));
    dispatch(backTo(isLast ? LEASECARD_TAB : '/connections/guarantor/list'));
  };
