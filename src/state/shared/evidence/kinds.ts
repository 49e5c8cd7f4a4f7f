import type { Action } from '@reduxjs/toolkit';
import type { Remote } from '@/core/api/requests';
import type { RootState } from '@/core/store';
import { clearIncome, incomeItemSaved, incomeRemoval } from '../../incomeDetails';
import type { IncomeItem } from '../../incomeDetails';
import { clearVerification } from '../../itemVerification';
import type { EvidenceKind, EvidenceTarget } from '../../itemVerification';
import { rentItemRemoval, updateRentById } from '../../rentDetails';
import { savingsItem, savingsRemoval } from '../../savings';
import type { SavingsItem } from '../../savings';
import type { RentItem, VerifiableItem } from '../../types/rentRecords';
import { Income } from '../income/api';
import { Rent, Savings } from './api';
import type { Categorization, CVR } from './api';

export type ItemOf = { income: IncomeItem; rent: RentItem; savings: SavingsItem };

type Kind<Item extends VerifiableItem> = {
  resource: CVR<Item>;
  /** The item as its own slice holds it. */
  select: (state: RootState, id: string) => Item | undefined;
  store: (item: Item) => Action;
  removal: Remote<string>;
  /** Dispatched when the item's screen closes. */
  close: () => Action;
  /** Rent documents have no types. */
  categorize?: (id: string, data: Categorization) => Promise<unknown>;
};

/** All that differs between the three kinds. */
const kinds: { [Name in EvidenceKind]: Kind<ItemOf[Name]> } = {
  income: {
    resource: Income,
    select: ({ incomeDetails: { data } }, id) => (data.id === id ? (data as IncomeItem) : undefined),
    store: incomeItemSaved,
    removal: { ...incomeRemoval, success: () => incomeRemoval.success() },
    close: clearIncome,
    categorize: (_, data) => Income.createDocCategorization(data),
  },
  rent: {
    resource: Rent,
    select: (state, id) => state.rentDetails.items.byId[id],
    store: updateRentById,
    removal: rentItemRemoval,
    close: clearVerification,
  },
  savings: {
    resource: Savings,
    select: (state, id) => state.savings.items.byId[id],
    store: savingsItem.success,
    removal: savingsRemoval,
    close: clearVerification,
    categorize: (savingsId, data) =>
      Savings.createDocCategorization({ savingsId, docId: data.manualVerificationItemId, data }),
  },
};

export const kindOf = ({ kind }: EvidenceTarget) => kinds[kind] as unknown as Kind<VerifiableItem>;

export const selectItem = <Name extends EvidenceKind>(state: RootState, kind: Name, id: string) =>
  kinds[kind].select(state, id);

/** Whether this item's screen is the one that is shown. */
export const isOpen = ({ itemVerification: { target } }: RootState, { kind, id }: EvidenceTarget) =>
  target?.kind === kind && target.id === id;
