import { inBackground, load } from '@/core/api/requests';
import { toItemsById } from '@/state/helpers/itemsById';
import { savingsBalances, savingsItem, savingsList } from '@/state/savings';
import type { SavingsItem } from '@/state/savings';
import { Savings } from '@/state/shared/evidence/api';
import { manageItem } from '@/state/shared/evidence/items';
import { readAfterWrites } from '@/state/shared/evidence/pending';

export type SavingsName = Partial<Pick<SavingsItem, 'id' | 'name' | 'type'>>;

const fetchItems = async () => toItemsById(await readAfterWrites({ kind: 'savings' }, Savings.getAll));

export const getSavings = (isBackground = false) =>
  load(inBackground({ ...savingsList, isQuiet: true }, isBackground), fetchItems);

/** Creates a saving, or changes its name and type. Resolves to its id. */
export const manageSavingsItem = (values: SavingsName) => manageItem('savings', values, savingsItem.failure);

const fetchBalances = async (savingId: string, connectionId: string) =>
  (await Savings.getTransactions(savingId, connectionId)).savings;

export const getSavingBalance = (savingId: string, connectionId: string) =>
  load({ ...savingsBalances, isQuiet: true }, fetchBalances, savingId, connectionId);
