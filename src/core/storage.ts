import AsyncStorage from '@react-native-async-storage/async-storage';
import { reported } from './services/reported';

/** How long a thing is kept: for one session, until its renter signs out or another one signs in, or with the device. */
export type Lifetime = 'session' | 'renter' | 'device';

/** Everything that the app keeps on the device. A key that isn't named here can't be written. */
export const storageLifetimes = {
  loginData: 'session',
  leasecardData: 'session',
  connectionForRefresh: 'session',
  useExpDB: 'session',
  sandboxMode: 'session',
  idnow: 'session',
  overlayRateAppShown: 'session',
  jmiQuickSubmissionDialogShown: 'session',
  SPRIG_KEY: 'session',
  SPRIG_USER_ID: 'session',
  SPRIG_USER_EMAIL: 'session',

  fcmToken: 'renter',
  initialEmail: 'renter',
  OBflow: 'renter',
  initialUrl: 'renter',
  successUrl: 'renter',
  shouldSetActiveConnection: 'renter',
  redirectFromIdnow: 'renter',
  rtSessionObj: 'renter',
  SUBSCRIPTION_ORDER_ID: 'renter',
  UPDATE_SUBSCRIPTION_DETAIL_REQUEST_ID: 'renter',
  SELECTED_ADDRESS_SM: 'renter',
  SELECTED_RENT_SM: 'renter',
  ADDRESS_CHANGER_COST: 'renter',
  ADDRESS_CHANGER_REQUEST_DATA: 'renter',
  ADDRESS_CHANGER_ORDER_ID: 'renter',
  REQUEST_PARTNER_LIST_DATA: 'renter',
  OVERVIEW_STATUS: 'renter',
  BANK_OVERLAY_WARNING_STATUS: 'renter',
  LAST_VISITED_DATE_BUDGET_TRACKER: 'renter',
  checklistSuccessDialogIsShown: 'renter',

  // Who used the device last, so that the next one to sign in finds nothing of theirs.
  lastRenter: 'device',
  // Links bring these before anybody has signed in.
  referralData: 'device',
  primaryIntention: 'device',
  intendedLocation: 'device',
  disconnectedBank: 'device',
  disconnectedBankList: 'device',
  debugDialog: 'device',
  showOverlayRateApp: 'device',
  wentToBackgroundAt: 'device',
  offersDialog: 'device',
} as const satisfies Record<string, Lifetime>;

/** Marks kept for each renter under their id: which requests they answered, when a prompt was last shown. */
const renterMarks = [
  '-connections',
  '-enablePushNotificationsShown',
  '-connectedBankShown',
  '_partnerPermissionRequest',
] as const;

export type StorageKey = keyof typeof storageLifetimes | `${string}${(typeof renterMarks)[number]}`;

const asked = <Result>(operation: string, work: () => Promise<Result>) =>
  reported(`[Local Storage]: Failed to ${operation}`, work);

/** Texts kept on the device. A failure is reported (the key, never the value) and passed on. */
export const LocalStorage = {
  getItem: (key: StorageKey) => asked(`getItem ${key}`, () => AsyncStorage.getItem(key)),
  setItem: (key: StorageKey, value: string) => asked(`setItem ${key}`, () => AsyncStorage.setItem(key, value)),
  removeItem: (key: StorageKey) => asked(`removeItem ${key}`, () => AsyncStorage.removeItem(key)),
  getAllKeys: async () => (await asked('getAllKeys', () => AsyncStorage.getAllKeys())) as readonly StorageKey[],
  multiGet: (keys: StorageKey[]) => asked(`multiGet ${JSON.stringify(keys)}`, () => AsyncStorage.multiGet(keys)),
  multiSet: (pairs: [StorageKey, string][]) => asked('multiSet', () => AsyncStorage.multiSet(pairs)),
  multiRemove: (keys: StorageKey[]) =>
    asked(`multiRemove ${JSON.stringify(keys)}`, () => AsyncStorage.multiRemove(keys)),
};

/** The record kept under a key. What can't be read counts as absent, so that nothing old can block a renter. */
export const readRecord = async <Value>(key: StorageKey): Promise<Value | undefined> => {
  const text = await LocalStorage.getItem(key);
  try {
    return text === null ? undefined : ((JSON.parse(text) as Value | null) ?? undefined);
  } catch {
    return undefined;
  }
};

export const writeRecord = (key: StorageKey, value: unknown) => LocalStorage.setItem(key, JSON.stringify(value));

/** The keys on the device that live no longer than this. */
export const keysOf = async (lifetime: Exclude<Lifetime, 'device'>): Promise<StorageKey[]> => {
  const table: Record<string, Lifetime | undefined> = storageLifetimes;
  const isRenters = (key: string) => table[key] === 'renter' || renterMarks.some((end) => key.endsWith(end));
  const keys = await LocalStorage.getAllKeys();
  return keys.filter((key) => table[key] === 'session' || (lifetime === 'renter' && isRenters(key)));
};
