import type { Action } from '@reduxjs/toolkit';
import { submitFormHandler } from '@/core/api/errorHandler';
import type { AsyncAction } from '@/core/store';
import { errors } from '@/core/texts/errors';
import type { VerifiableItem } from '../../types/rentRecords';
import { storeItem } from './actions';
import { kindOf } from './kinds';
import { writes } from './pending';

/** Creates an item, or changes the one with this id, for a form. Resolves to the item's id. */
export const manageItem =
  (
    kind: 'rent' | 'savings',
    { id, ...fields }: Partial<VerifiableItem>,
    onFailure: (message: string) => Action,
  ): AsyncAction<string> =>
  async (dispatch) => {
    const target = { kind, id: id ?? '' };
    const { resource } = kindOf(target);
    try {
      const item = await writes.track(target, id ? resource.updateById(id, fields) : resource.create(fields));
      dispatch(storeItem({ kind, id: item.id }, item));
      return item.id;
    } catch (error) {
      submitFormHandler({ error, dispatch, errorTranslations: errors, onFailure });
      throw error;
    }
  };
