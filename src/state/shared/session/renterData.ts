import { forgetRequests } from '@/core/api/perRenter';
import { androidPackageName } from '@/core/config';
import { forgetForms } from '@/core/forms/forms';
import { history, isReloaded, ownerOf, setOwner } from '@/core/navigation/history';
import { attempt } from '@/core/services/reported';
import { ZendeskChat } from '@/core/services/ZendeskChat';
import { LocalStorage, keysOf } from '@/core/storage';
import type { AsyncAction, Thunk } from '@/core/store';
import { deletePickedFiles } from '@/platform/pickedFiles';
import { clearTab } from '@/platform/tabStorage';
import { forgetRenter } from '@/state/root/makeRootReducer';
import type { LoginData } from './loginData';

/** Clears the renter's slices, forms, support chat and scans. Each browser tab has its own. */
export const clearRenterState = (): Thunk => (dispatch) => {
  dispatch(forgetRenter());
  dispatch(forgetForms());
  clearTab();
  forgetRequests();
  void ZendeskChat.endChat();
  void attempt('[Session]: Failed to delete the picked files', () => deletePickedFiles(androidPackageName));
};

/** Clears the renter's storage keys, which all tabs share. */
const clearRenterStorage = async () => {
  // A sign-in overwrites `loginData`. Removing it first would look like a sign-out to other tabs.
  const keys = (await keysOf('renter')).filter((key) => key !== 'loginData');
  await LocalStorage.multiRemove(keys);
};

/** Whose data the device holds: the stored session's renter or, after an expiry, the last one. Null after a sign-out. */
export const readDeviceOwner = async (data: LoginData | undefined) =>
  data ? (data.user?.id ?? '') : LocalStorage.getItem('lastRenter');

/** Marks the first page as the last renter's again: a reload just as the session expires loses the mark. */
export const restorePageOwner = async () => {
  const last = await LocalStorage.getItem('lastRenter');
  if (last && isReloaded() && !ownerOf(history.location)) setOwner(last);
};

/** Clears this tab's state if it belongs to anyone but this renter. */
export const claimTab =
  (renterId: string): Thunk =>
  (dispatch, getState) => {
    const { user, lastUserId } = getState().auth;
    const owner = user.id || lastUserId;
    if (!owner || owner === renterId) return;
    dispatch(clearRenterState());
  };

/** Hands the device to a renter who signs in. One whose id is unknown counts as a different renter. */
export const claimDevice =
  (renterId = ''): AsyncAction =>
  async (dispatch) => {
    const last = await LocalStorage.getItem('lastRenter');
    dispatch(claimTab(renterId));
    if (renterId && last === renterId) return;
    dispatch(clearRenterState());
    // Without a previous renter it came from a link, so it is kept.
    if (last) await LocalStorage.removeItem('intendedLocation');
    await clearRenterStorage();
    await (renterId ? LocalStorage.setItem('lastRenter', renterId) : LocalStorage.removeItem('lastRenter'));
  };
