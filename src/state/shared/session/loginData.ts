import { LocalStorage, readRecord, writeRecord } from '@/core/storage';
import { secrets } from '@/platform/secrets';

/** A renter as the back end sends them. */
export type AccountRecord = {
  id?: string;
  email?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  /** Midnight UTC, as ISO text. */
  dob?: string | null;
  phone?: string;
  nationality?: string;
  selfCertified?: boolean;
  partnerCode?: string;
};

/** The session as the device keeps it: the answer to the sign-in, whole. */
export type LoginData = {
  success: boolean | string;
  token: string;
  /** Seconds since 1970. */
  expires: number | string;
  user: AccountRecord;
  ghostId?: string;
};

const safeName = 'sessionToken';

export const readLoginData = async (): Promise<LoginData | undefined> => {
  const data = await readRecord<LoginData>('loginData');
  if (!data || !secrets.isAvailable) return data;
  return { ...data, token: (await secrets.get(safeName)) ?? '' };
};

/** The token goes into the phone's safe where there is one, the rest beside the app's other records. */
export const writeLoginData = async (data: LoginData) => {
  if (!secrets.isAvailable) return writeRecord('loginData', data);
  const { token, ...rest } = data;
  await secrets.set(safeName, token);
  return writeRecord('loginData', rest);
};

export const removeLoginData = async () => {
  await secrets.remove(safeName);
  await LocalStorage.removeItem('loginData');
};

/** Renews the renter in a session that is kept, and tells whether there was one. */
export const updateStoredUser = async (user: AccountRecord) => {
  const data = await readLoginData();
  if (data) await writeLoginData({ ...data, user });
  return data !== undefined;
};
