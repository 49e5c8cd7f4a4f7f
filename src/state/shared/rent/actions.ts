import { submitFormHandler } from '@/core/api/errorHandler';
import { reportUnexpected } from '@/core/api/failures';
import { inBackground, load } from '@/core/api/requests';
import type { AsyncAction } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { toItemsById } from '../../helpers/itemsById';
import { noAction } from '../../helpers/requestCases';
import { setPreviousSituation, situation, situationSubmission } from '../../livingSituation';
import { rentItemFailure, rentItems } from '../../rentDetails';
import type { LivingSituation, RentItem } from '../../types/rentRecords';
import { Rent } from '../evidence/api';
import { manageItem } from '../evidence/items';
import { readAfterWrites } from '../evidence/pending';

export type RentName = Partial<Pick<RentItem, 'id' | 'name' | 'payee'>>;

const fetchItems = async () => toItemsById(await readAfterWrites({ kind: 'rent' }, Rent.getAll));

/** Loads the rent items. It rejects without a toast: run it with `useLoad`. */
export const getRent = (isBackground = false) =>
  load(inBackground({ ...rentItems, isQuiet: true }, isBackground), fetchItems);

/** It rejects without a toast: run it with `useLoad`. */
export const getLivingSituation = (isBackground = false) =>
  load(inBackground({ ...situation, isQuiet: true }, isBackground), Rent.getLivingSituation);

export const submitLivingSituation =
  ({ renter, homeowner }: LivingSituation): AsyncAction<{ notRenting: boolean }> =>
  async (dispatch, getState) => {
    const before = getState().livingSituation.data;
    const body = { renter, homeowner, ...(!before.isLivingSituationUpdated && { isLivingSituationUpdated: true }) };
    const saved = await Rent.submitLivingSituation(body).catch((error: unknown) => {
      submitFormHandler({ error, dispatch, errorTranslations: errors, onFailure: situationSubmission.failure });
      throw error;
    });
    dispatch(situationSubmission.success(saved));
    dispatch(setPreviousSituation({ homeowner: before.homeowner, renter: before.renter }));
    // The answer can change the items. It is saved even if they fail to reload.
    await dispatch(load({ ...rentItems, request: noAction }, fetchItems)).catch(reportUnexpected);
    return { notRenting: saved.renter !== true };
  };

/** Creates or renames a rent, after saving `livingValues` if given. Resolves to the item's id. */
export const manageRentItem =
  (values: RentName, livingValues?: LivingSituation): AsyncAction<string> =>
  async (dispatch) => {
    if (livingValues) await dispatch(submitLivingSituation(livingValues));
    return dispatch(manageItem('rent', values, rentItemFailure));
  };
