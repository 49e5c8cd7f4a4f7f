import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { editReferee } from '../actions';
import { getReferenceById } from '../actions';
import type { Reference } from '../api';
import { refereeValuesOf, requireNewEmail, toReferee, validateReferee } from '../forms';
import type { Values } from '../forms';
import { sliceOf, useReferenceRoute } from '../kind';
import { pathsOf } from '../paths';

type Load = typeof getReferenceById;

/** Loads the route's reference. `reference` is empty until this very load has succeeded. */
export const useReference = (action: Load = getReferenceById) => {
  const dispatch = useAppDispatch();
  const { kind, id } = useReferenceRoute();
  const page = useLoad(action, kind, id);
  const held = useAppSelector((state) => state[sliceOf[kind]].referenceInfo);
  const reference: Reference = page.isLoading || page.error ? {} : held;
  return { kind, id, page, reference, showDetail: () => dispatch(backTo(pathsOf(kind, id).detail)) };
};

/**
 * The reference with the referee whom a request replaces. After a lost response the page may have read the new referee
 * already, and the retry must still count as a change.
 */
export const useReplaced = (reference: Reference) => {
  const [kept, keep] = useState<Reference>();
  const replaced = kept ?? reference;
  return { replaced, keepReplaced: () => keep(replaced) };
};

export const useOwnEmail = () => useAppSelector((state) => state.auth.user.email);

/** The load and the `Form` props of a page that replaces the referee. */
export const useRefereeEdit = () => {
  const dispatch = useAppDispatch();
  const { kind, id, page, reference, showDetail } = useReference();
  const { replaced, keepReplaced } = useReplaced(reference);
  const ownEmail = useOwnEmail();
  const form = {
    initial: refereeValuesOf(replaced),
    validate: (values: Values) => validateReferee(values, ownEmail),
    onSubmit: (values: Values) => {
      requireNewEmail(kind, values, replaced);
      keepReplaced();
      return dispatch(editReferee(kind, id, toReferee(values)));
    },
    onSuccess: showDetail,
  };
  return { page, form };
};
