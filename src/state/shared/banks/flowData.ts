import { LocalStorage } from '@/core/storage';
import type { StorageKey } from '@/core/storage';

/** The two ways in which the bank page renews a connection. */
export type RefreshFlow = 'earlyRefresh' | 'expiredRefresh';

/** What the device remembers of a link, since a bank's redirect reloads the web app. */
export type OpenBankingFlowData = {
  successUrl: string;
  /** The path, with its query, where the flow started. */
  initialUrl: string;
  shouldSetActiveConnection: boolean;
  flow: RefreshFlow | '';
  /** The id of the connection being reauthorised; empty for a new bank. */
  connection: string;
};

const setOrRemove = (key: StorageKey, value: string) =>
  value ? LocalStorage.setItem(key, value) : LocalStorage.removeItem(key);

export const storeOpenBankingFlowData = async (data: OpenBankingFlowData) => {
  await Promise.all([
    LocalStorage.setItem('successUrl', data.successUrl),
    LocalStorage.setItem('initialUrl', data.initialUrl),
    LocalStorage.setItem('shouldSetActiveConnection', String(data.shouldSetActiveConnection)),
    setOrRemove('OBflow', data.flow),
    setOrRemove('connectionForRefresh', data.connection),
  ]);
};

// Storage reports its own failures, and a link can finish without these values.
const read = (key: StorageKey) => LocalStorage.getItem(key).catch(() => null);

export const readInitialUrl = async () => (await read('initialUrl')) || '/home';

export const readRefreshFlow = async (): Promise<RefreshFlow | ''> => {
  const flow = await read('OBflow');
  return flow === 'earlyRefresh' || flow === 'expiredRefresh' ? flow : '';
};
