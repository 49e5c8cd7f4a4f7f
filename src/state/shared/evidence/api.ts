import { del, get, patch, post, put } from '@/core/api/http';
import type { BankConnection } from '@/state/plaidConnections';
import type { SavingsBalance, SavingsItem, SavingsType } from '@/state/savings';

/**
 * A list of things that a renter can prove, below one path: incomes, rents, savings. Each item has a state, documents
 * added by hand ("manual"), payments from a connected bank ("automatic") and a way to hand it in.
 */
export class CVR<Item extends { id: string }> {
  readonly prefix: string;

  constructor(prefix: string) {
    this.prefix = prefix;
  }

  getAll = () => get<Item[]>(this.prefix);
  create = (body: object) => post<Item>(this.prefix, body);
  getById = (id: string) => get<Item>(`${this.prefix}/${id}`);
  getStatusById = (id: string) => get<Partial<Item>>(`${this.prefix}/${id}/state`);
  updateById = (id: string, body: object) => put<Item>(`${this.prefix}/${id}`, body);
  deleteById = (id: string) => del(`${this.prefix}/${id}`);
  submitById = (id: string, action = 'submit-verification') => post(`${this.prefix}/${id}/${action}`);

  submitDocument = (id: string, body: object) => post(`${this.prefix}/${id}/verification-item/manual`, body);
  updateDocumentDescription = (id: string, docId: string, body: object) =>
    patch(`${this.prefix}/${id}/verification-item/manual/${docId}`, body);
  deleteDocument = (id: string, docId: string) => del(`${this.prefix}/${id}/verification-item/manual/${docId}`);
  updateAdditionalInfo = (id: string, body: object) => put(`${this.prefix}/${id}/additional-information`, body);
  deleteTransactionsFromItem = (id: string, itemId: string) =>
    del(`${this.prefix}/${id}/verification-item/automatic/${itemId}`);
  submitTransactions = (id: string, body: object) => post(`${this.prefix}/${id}/verification-item/automatic`, body);
}

type Categorised = { savingsId: string; docId: string; data: object };

class SavingsResource extends CVR<SavingsItem> {
  override updateById = (id: string, body: object) => patch<SavingsItem>(`${this.prefix}/${id}`, body);

  /** What an account held at the end of each month. */
  getTransactions = (id: string, connectionId: string) =>
    get<{ savings: SavingsBalance[] }>(`${this.prefix}/${id}/verification-item/automatic/bank-savings`, {
      connectionId,
    });
  /** The bank connections that no saving of this type uses yet. */
  getFreeConnections = (savingsType: SavingsType) =>
    get<BankConnection[]>(`${this.prefix}/verification-item/automatic/banks`, { savingsType });
  createDocCategorization = ({ savingsId, docId, data }: Categorised) =>
    post(`${this.prefix}/${savingsId}/verification-item/manual/${docId}/categorization`, data);
  updateDocCategorization = (entry: Categorised & { categorizationId: string }) => {
    const { savingsId, docId, categorizationId, data } = entry;
    return patch(
      `${this.prefix}/${savingsId}/verification-item/manual/${docId}/categorization/${categorizationId}`,
      data,
    );
  };
}

export const Savings = new SavingsResource('/savings');
