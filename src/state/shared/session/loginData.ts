import { LocalStorage, readRecord, writeRecord } from '@/core/storage';
import { secrets } from '@/platform/secrets';

/** The account as the back end sends it. */
export type AccountRecord = {
  id?: string;
  email?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  /** ISO string, midnight UTC. */
  dob?: string | null;
  phone?: string;
  nationality?: string;
  selfCertified?: boolean;
  partner?: string;
  partnerCode?: string;
};

/** The stored session: the whole sign-in response. */
export type LoginData = {
  success: boolean | string;
  token: string;
  /** Unix time in seconds. */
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

/** The token goes into secure storage where available, the rest into local storage. */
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

/** Updates the user in the stored session. Resolves to whether there was one. */
export const updateStoredUser = async (user: AccountRecord) => {
  const data = await readLoginData();
  if (data) await writeLoginData({ ...data, user });
  return data !== undefined;
};
