import { Action } from 'history';
import { useEffect } from 'react';
import { destroyForm } from '@/core/forms/forms';
import { push } from '@/core/navigation/actions';
import { history } from '@/core/navigation/history';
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

  const leaveFor = (path: string) => {
    dispatch(destroyForm(rentalPreferencesForm));
    dispatch(push(path));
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
  return { leaveFor, openWalkthrough };
};
