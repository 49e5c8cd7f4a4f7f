import AsyncStorage from '@react-native-async-storage/async-storage';
import { reported } from './services/reported';

/** How long a key is kept: for one session, until the renter signs out or another signs in, or permanently. */
export type Lifetime = 'session' | 'renter' | 'device';

/** All storage keys, with their lifetimes. Unlisted keys can't be written. */
const storageLifetimes = {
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
  chatConversation: 'renter',
  // Staff's test settings. The list holds the ids of the renter's banks.
  disconnectedBank: 'renter',
  disconnectedBankList: 'renter',
  initialEmail: 'renter',
  OBflow: 'renter',
  pendingBankLink: 'renter',
  initialUrl: 'renter',
  successUrl: 'renter',
  shouldSetActiveConnection: 'renter',
  redirectFromIdnow: 'renter',
  incomeNavigatorRedirect: 'renter',
  rtSessionObj: 'renter',
  rtAddedAddress: 'renter',
  SUBSCRIPTION_ORDER_ID: 'renter',
  openOrders: 'renter',
  UPDATE_SUBSCRIPTION_DETAIL_REQUEST_ID: 'renter',
  sentCreditCheck: 'renter',
  SELECTED_ADDRESS_SM: 'renter',
  SELECTED_RENT_SM: 'renter',
  ADDRESS_CHANGER_COST: 'renter',
  ADDRESS_CHANGER_REQUEST_DATA: 'renter',
  ADDRESS_CHANGER_ORDER_ID: 'renter',
  ADDRESS_CHANGER_OPEN_ORDER_ID: 'renter',
  REQUEST_PARTNER_LIST_DATA: 'renter',
  OVERVIEW_STATUS: 'renter',
  BANK_OVERLAY_WARNING_STATUS: 'renter',
  LAST_VISITED_DATE_BUDGET_TRACKER: 'renter',
  checklistSuccessDialogIsShown: 'renter',

  // The last renter's id, so that their data can be cleared when someone else signs in.
  lastRenter: 'device',
  // Set from links, often before sign-in.
  referralData: 'device',
  primaryIntention: 'device',
  // Has to outlive a first sign-in, but goes with the return path: it may be a page of the previous renter's.
  intendedLocation: 'device',
  // When any of `stepKeys` was last written.
  stepKeptAt: 'device',
  debugDialog: 'device',
  showOverlayRateApp: 'device',
  wentToBackgroundAt: 'device',
  offersDialog: 'device',
} as const satisfies Record<string, Lifetime>;

/**
 * What only serves to go on with a step that was left. It is forgotten after some days, since the renter may have moved,
 * and a price or a consent of then no longer holds. Never list an order: it may have been paid.
 */
const stepKeys: StorageKey[] = [
  'primaryIntention',
  'sentCreditCheck',
  'SELECTED_ADDRESS_SM',
  'SELECTED_RENT_SM',
  'ADDRESS_CHANGER_COST',
];

/** Five days, as for a referral: an account may be activated some days after its link was opened. */
const STEP_LIFE_MS = 5 * 86_400_000;

/** Per-renter keys, which include the renter's id: answered requests, and when a prompt was last shown. */
const renterMarks = [
  '-connections',
  '-enablePushNotificationsShown',
  '-connectedBankShown',
  '_partnerPermissionRequest',
] as const;

export type StorageKey = keyof typeof storageLifetimes | `${string}${(typeof renterMarks)[number]}`;

const asked = <Result>(operation: string, work: () => Promise<Result>) =>
  reported(`[Local Storage]: Failed to ${operation}`, work);

/** String storage. Failures are reported (with the key, never the value) and rethrown. */
export const LocalStorage = {
  getItem: (key: StorageKey) => asked(`getItem ${key}`, () => AsyncStorage.getItem(key)),
  setItem: (key: StorageKey, value: string) =>
    asked(`setItem ${key}`, async () => {
      await AsyncStorage.setItem(key, value);
      if (stepKeys.includes(key)) await AsyncStorage.setItem('stepKeptAt', `${Date.now()}`);
    }),
  removeItem: (key: StorageKey) => asked(`removeItem ${key}`, () => AsyncStorage.removeItem(key)),
  getAllKeys: async () => (await asked('getAllKeys', () => AsyncStorage.getAllKeys())) as readonly StorageKey[],
  multiGet: (keys: StorageKey[]) => asked(`multiGet ${JSON.stringify(keys)}`, () => AsyncStorage.multiGet(keys)),
  multiSet: (pairs: [StorageKey, string][]) => asked('multiSet', () => AsyncStorage.multiSet(pairs)),
  multiRemove: (keys: StorageKey[]) =>
    asked(`multiRemove ${JSON.stringify(keys)}`, () => AsyncStorage.multiRemove(keys)),
};

/** Reads a JSON value. Unreadable data counts as absent, so that stale formats can't block a renter. */
export const readRecord = async <Value>(key: StorageKey): Promise<Value | undefined> => {
  const text = await LocalStorage.getItem(key);
  try {
    return text === null ? undefined : ((JSON.parse(text) as Value | null) ?? undefined);
  } catch {
    return undefined;
  }
};

export const writeRecord = (key: StorageKey, value: unknown) => LocalStorage.setItem(key, JSON.stringify(value));

/** The stored keys with this lifetime or a shorter one. */
export const keysOf = async (lifetime: Exclude<Lifetime, 'device'>): Promise<StorageKey[]> => {
  const table: Record<string, Lifetime | undefined> = storageLifetimes;
  const isRenters = (key: string) => table[key] === 'renter' || renterMarks.some((end) => key.endsWith(end));
  const keys = await LocalStorage.getAllKeys();
  return keys.filter((key) => table[key] === 'session' || (lifetime === 'renter' && isRenters(key)));
};

/** Forgets the steps that were left too long ago. Resolves to whether it has just done so. */
export const forgetOldSteps = async () => {
  const keptAt = await LocalStorage.getItem('stepKeptAt');
  // An earlier version of the app kept steps without a time.
  if (keptAt === null) await LocalStorage.setItem('stepKeptAt', `${Date.now()}`);
  if (keptAt === null || Date.now() - Number(keptAt) < STEP_LIFE_MS) return false;
  await LocalStorage.multiRemove([...stepKeys, 'stepKeptAt']);
  return true;
};
