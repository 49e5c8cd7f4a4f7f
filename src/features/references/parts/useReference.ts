import { requireUnchanged } from '@/core/api/requireUnchanged';
import { useLoad } from '@/core/api/useLoad';
import { backTo } from '@/core/navigation/actions';
import { changeField, selectFieldValue } from '@/core/forms/forms';
import type { FormName } from '@/core/forms/forms';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { RootState } from '@/core/store';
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
 * already, and the retry must still count as a change. It is kept in the form, whose draft outlives an expired session.
 */
export const useReplaced = (form: FormName<Values>, reference: Reference) => {
  const dispatch = useAppDispatch();
  const replaced = useAppSelector((state) => selectFieldValue(state, form, 'replaced')) ?? reference;
  return { replaced, keepReplaced: () => dispatch(changeField(form, 'replaced', replaced)) };
};

export const useOwnEmail = () => useAppSelector((state) => state.auth.user.email);

/** The load and the `Form` props of a page that replaces the referee. */
export const useRefereeEdit = (name: FormName<Values>) => {
  const dispatch = useAppDispatch();
  const { kind, id, page, reference, showDetail } = useReference();
  const { replaced, keepReplaced } = useReplaced(name, reference);
  const ownEmail = useOwnEmail();
  const statusOf = (state: RootState) => state[sliceOf[kind]].referenceInfo.status;
  const form = {
    name,
    initial: refereeValuesOf(replaced),
    validate: (values: Values) => validateReferee(values, ownEmail),
    onSubmit: async (values: Values) => {
      requireNewEmail(kind, values, replaced);
      keepReplaced();
      // The referee may have answered, and another request would discard that.
      await dispatch(requireUnchanged(() => getReferenceById(kind, id, true), statusOf, pathsOf(kind, id).detail));
      return dispatch(editReferee(kind, id, toReferee(values)));
    },
    onSuccess: showDetail,
  };
  return { page, form };
};
