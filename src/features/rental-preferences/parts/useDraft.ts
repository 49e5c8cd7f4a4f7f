import { Action } from 'history';
import { useEffect } from 'react';
import { destroyForm } from '@/core/forms/forms';
import { push } from '@/core/navigation/actions';
import { history } from '@/core/navigation/history';
import { leaveTo } from '@/core/navigation/leaveTo';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch } from '@/core/store';
import { rentalPreferencesForm } from '../form';

const WALKTHROUGH = '/education/rental-preferences';

/** The ways off the form. Unsaved answers survive the walkthrough only: on a later visit they would look saved. */
export const useDraft = () => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const formPath = history.location.pathname;
    return history.listen(({ action, location }) => {
      const isBackButton = action === Action.Pop && ![formPath, WALKTHROUGH].includes(location.pathname);
      if (isBackButton) dispatch(destroyForm(rentalPreferencesForm));
    });
  }, [dispatch]);

  const close = () => void dispatch(leaveTo(LEASECARD_TAB)).then(() => dispatch(destroyForm(rentalPreferencesForm)));
  const finish = () => {
    dispatch(destroyForm(rentalPreferencesForm));
    dispatch(push('/success/rental-preferences'));
  };
  const openWalkthrough = () => {
    const formPath = history.location.pathname;
    const stopListening = history.listen(({ location }) => {
      if (location.pathname === WALKTHROUGH) return;
      stopListening();
      if (location.pathname !== formPath) dispatch(destroyForm(rentalPreferencesForm));
    });
    dispatch(push(WALKTHROUGH, { logEvent: 'lcPrefsWalkthruStart', isRedirect: true }));
  };
  return { close, finish, openWalkthrough };
};
