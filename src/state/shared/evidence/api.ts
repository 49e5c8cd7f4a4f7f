import { createOnce, hasFields } from '@/core/api/createOnce';
import { isUnanswered } from '@/core/api/failures';
import { del, get, patch, post, put, requireData } from '@/core/api/http';
import { once } from '@/core/api/once';
import { rejectStatuses } from '@/core/domain/statuses';
import { path } from '@/core/navigation/match';
import { wait } from '@/core/wait';
import type {
  AutomaticVerificationItem,
  LivingSituation,
  ManualVerificationItem,
  RentItem,
  VerifiableItem,
} from '@/state/types/rentRecords';
import type { PickedFile } from '@/state/fileUpload';
import type { BankConnection } from '@/state/plaidConnections';
import type { SavingsBalance, SavingsItem, SavingsType } from '@/state/savings';

/** What a renter enters of an item. */
export type ItemFields<Item> = Partial<Omit<Item, 'id'>>;
/** An uploaded file, added as evidence. */
export type NewDocument = { docRefId: string };
export type DocumentDescription = { description: string };
export type AdditionalInformation = { additionalInformation: string };
/** Savings are proved by a whole account, so they name no transactions. */
export type BankEvidence = { connectionId: string; transactionsIds?: string[] };
export type Categorization = { documentType: string; manualVerificationItemId: string };

const isMadeOf = (
  { connectionId, transactions = [] }: AutomaticVerificationItem,
  { transactionsIds = [], ...sent }: BankEvidence,
) =>
  connectionId === sent.connectionId &&
  transactionsIds.every((id) => transactions.some(({ sourceTransactionId }) => sourceTransactionId === id));

const READ_RETRY_MS = 2000;
const LONGEST_WAIT_MS = 60_000;

/** Waits up to a minute for the connection to come back. For an upload, which shows that it is still under way. */
const readPatiently = async <Result>(
  read: () => Promise<Result>,
  end = Date.now() + LONGEST_WAIT_MS,
): Promise<Result> => {
  try {
    return await read();
  } catch (failure) {
    if (Date.now() >= end || !isUnanswered(failure)) throw failure;
    await wait(READ_RETRY_MS);
    return readPatiently(read, end);
  }
};

/**
 * The API for a list of verifiable items under one path: incomes, rents or savings. Each item has a status, uploaded
 * documents ("manual"), bank evidence ("automatic") and a submit request.
 */
export class CVR<Item extends { id: string }> {
  readonly prefix: string;
  private readonly submitStep: string;

  constructor(prefix: string, submitStep = 'submit-verification') {
    this.prefix = prefix;
    this.submitStep = submitStep;
  }

  getAll = () => get<Item[]>(this.prefix);
  create = (body: ItemFields<Item>) =>
    createOnce({
      key: [this.prefix, body],
      create: () => post<Item>(this.prefix, body).then(requireData),
      list: this.prefix,
      matches: (item) => hasFields(item, body),
    });
  getById = (id: string) => get<Item>(this.prefix + path('/:id', { id }));
  getStatusById = (id: string) => get<Partial<Item>>(this.prefix + path('/:id/state', { id }));
  updateById = (id: string, body: ItemFields<Item>) =>
    put<Item>(this.prefix + path('/:id', { id }), body).then(requireData);
  deleteById = (id: string) => del(this.prefix + path('/:id', { id }));
  submitById = (id: string) =>
    once({
      key: [this.prefix, id, 'submit'],
      send: () => post<unknown>(this.prefix + path('/:id/:step', { id, step: this.submitStep })),
      check: async () => {
        const { status = 'DRAFT' } = (await this.getStatusById(id)) as { status?: string };
        return status !== 'DRAFT' && !rejectStatuses.includes(status);
      },
    });

  /** A retry may be the same file picked again, which was uploaded under a new reference. Browsers reuse photos' names. */
  submitDocument = (id: string, body: NewDocument, { name, size }: Pick<PickedFile, 'name' | 'size'>) =>
    once({
      key: [this.prefix, id, name, size],
      before: async () => body.docRefId,
      send: () => post<ManualVerificationItem>(this.prefix + path('/:id/verification-item/manual', { id }), body),
      check: async (firstId) => {
        const item: VerifiableItem = await readPatiently(() => this.getById(id));
        return item.manualVerificationItems?.find(({ docRefId }) => [firstId, body.docRefId].includes(docRefId));
      },
    });
  updateDocumentDescription = (id: string, docId: string, body: DocumentDescription) =>
    patch(this.prefix + path('/:id/verification-item/manual/:docId', { id, docId }), body);
  deleteDocument = (id: string, docId: string) =>
    del(this.prefix + path('/:id/verification-item/manual/:docId', { id, docId }));
  updateAdditionalInfo = (id: string, body: AdditionalInformation) =>
    put(this.prefix + path('/:id/additional-information', { id }), body);
  deleteTransactionsFromItem = (id: string, itemId: string) =>
    del(this.prefix + path('/:id/verification-item/automatic/:itemId', { id, itemId }));
  submitTransactions = (id: string, body: BankEvidence) =>
    once<{ id?: string }>({
      key: [this.prefix, id, body],
      send: () => post(this.prefix + path('/:id/verification-item/automatic', { id }), body),
      check: async () => {
        const item: VerifiableItem = await this.getById(id);
        return item.automaticVerificationItems?.find((one) => isMadeOf(one, body));
      },
    });
}

type Categorised = { savingsId: string; docId: string; data: Categorization };

class SavingsResource extends CVR<SavingsItem> {
  override updateById = (id: string, body: ItemFields<SavingsItem>) =>
    patch<SavingsItem>(this.prefix + path('/:id', { id }), body).then(requireData);

  /** What an account held at the end of each month. */
  getTransactions = (id: string, connectionId: string) =>
    get<{ savings: SavingsBalance[] }>(this.prefix + path('/:id/verification-item/automatic/bank-savings', { id }), {
      connectionId,
    });
  /** The bank connections that no saving of this type uses yet. */
  getFreeConnections = (savingsType: SavingsType) =>
    get<BankConnection[]>(`${this.prefix}/verification-item/automatic/banks`, { savingsType });
  createDocCategorization = ({ savingsId, docId, data }: Categorised) =>
    post(this.prefix + path('/:savingsId/verification-item/manual/:docId/categorization', { savingsId, docId }), data);
  updateDocCategorization = (entry: Categorised & { categorizationId: string }) => {
    const { savingsId, docId, categorizationId, data } = entry;
    return patch(
      this.prefix +
        path('/:savingsId/verification-item/manual/:docId/categorization/:categorizationId', {
          savingsId,
          docId,
          categorizationId,
        }),
      data,
    );
  };
}

export const Savings = new SavingsResource('/savings');

class RentResource extends CVR<RentItem> {
  getLivingSituation = () => get<LivingSituation>(`${this.prefix}/living-situation`);
  submitLivingSituation = (body: LivingSituation) =>
    post<LivingSituation>(`${this.prefix}/living-situation`, body).then(requireData);
}

export const Rent = new RentResource('/rent');
