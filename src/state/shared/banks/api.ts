import { del, get, getOrEmpty, post, postRead, requireData } from '@/core/api/http';
import { once } from '@/core/api/once';
import type { BankTransaction } from '@/core/domain/transactions';
import { path } from '@/core/navigation/match';
import type { SeedLessIncome } from '@/state/incomeDetails';
import type { BankConnection, Institution } from '@/state/plaidConnections';

export type LinkTokenRequest = {
  androidPackageName?: string;
  /** Only to reauthorise a connection. */
  connectionId?: string;
  linkCustomizationName?: string;
  redirectUri?: string;
};
export type PublicToken = { publicToken: string };
export type ProviderCredential = { providerCredentialId: string };

export const createLinkToken = (body: LinkTokenRequest) =>
  postRead<{ linkToken?: string }>('/open-bank/link-token', body);
export const getLatestLinkToken = () => get<{ linkToken: string }>('/open-bank/link-token');

/** The widget's public token works once. If the response is lost, the new connection is the result. */
const exchangeOnce = <Result>(publicToken: string, send: () => Promise<Result>) =>
  once<Result | BankConnection, BankConnection[]>({
    key: ['bank link', publicToken],
    send,
    before: getBankConnections,
    check: async (before) => (await getBankConnections()).find(({ id }) => !before.some((one) => one.id === id)),
  });

/** Starts to exchange the public token for a connection. */
export const sendAsyncPublicToken = (publicToken: string) =>
  exchangeOnce(publicToken, () =>
    post<ProviderCredential>('/open-bank/async-authorize', { publicToken }).then(requireData),
  );
/** The connection; undefined while it is still being created. */
export const checkupAuthorize = async (providerCredentialId: string) => {
  const reply = await post<BankConnection | undefined>('/open-bank/checkup-authorize', { providerCredentialId });
  return reply?.status ? reply : undefined;
};
/** The exchange in a single request. */
export const sendPublicToken = (publicToken: string) =>
  exchangeOnce(publicToken, () => post<BankConnection>('/open-bank/authorise', { publicToken }).then(requireData));
export const refreshConnection = (id: string) =>
  post<BankConnection>(path('/open-bank/connections/:id/refresh', { id })).then(requireData);

type LinkEvent = { event: string; platform: string; raw: Record<string, unknown> };

export const logEvent = (body: LinkEvent) => postRead('/open-bank/log', body);

export type TransactionType = 'CREDIT' | 'DEBIT';

type RecentTransactionsQuery = { connectionId: string; frequency?: string; verificationType?: TransactionType };

export const getRecentTransactions = ({ connectionId: id, frequency, verificationType }: RecentTransactionsQuery) =>
  get<BankTransaction[]>(path('/open-bank/connections/:id/recent-transactions/v2', { id }), {
    'filter[frequency]': frequency || undefined,
    'filter[type]': verificationType,
  });
/** The transactions that match the chosen one. */
export const getTransactionsToConfirm = (id: string, candidateTransactionId: string, type: TransactionType) =>
  get<BankTransaction[]>(path('/open-bank/connections/:id/verify-transactions', { id }), {
    'filter[type]': type,
    'filter[candidateTransactionId]': candidateTransactionId,
  });
export const getVerifyIncomeConfig = () =>
  getOrEmpty<Record<string, unknown>>('/open-bank/verified-payments/verify-income-config');

export const getConnection = (id: string) => get<BankConnection>(path('/open-bank/connections/:id', { id }));
export const getConnectionsInstitution = (id: string) =>
  get<Institution>(path('/open-bank/connections/:id/institution', { id }));
/** Longer than the minute that the page announces. */
const DETECTION_TIMEOUT_MS = 90_000;

/** The incomes that the back end detects without being given a sample payment. */
export const getSeedLessTransactions = (id: string, allowInUse = false) =>
  get<{ incomes: SeedLessIncome[] }>(
    path('/open-bank/connections/:id/income', { id }),
    { allowInUse },
    DETECTION_TIMEOUT_MS,
  );
export const deleteBankConnection = (id: string) => del(path('/open-bank/connections/:id', { id }));
export const getBankConnections = () => get<BankConnection[]>('/open-bank/connections');
/** The connections that can prove one kind of savings. */
export const getSavingsConnections = (savingsType: string) =>
  get<BankConnection[]>('/savings/verification-item/automatic/banks', { savingsType });

export type BankDisconnection = { connectionIds: string[] };

export const disconnectBanks = (body: BankDisconnection) => post('/open-bank/connections/disconnect', body);
