import type { ReactNode } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { history } from '@/core/navigation/history';
import { useLocation } from '@/core/navigation/query';
import { useAppSelector } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { Redirect } from '@/ui/Routes';
import { Loadable } from '@/ui/loading/Loadable';
import { resumePaidOrder } from '../order';
import { LANDING_PATH, paymentCanceledUrl, stepPaths } from '../paths';
import { updateSlothDataInStore } from '../steps';

/** The first step, and the confirmation, which settles a stored order first. */
const OPEN_WITHOUT_REQUEST = [stepPaths.services('create'), paymentCanceledUrl];

const openSteps = (): AsyncAction => async (dispatch, getState) => {
  // Saving a step would forget an order that was paid for, if the way back from its checkout has failed.
  const isRestored = getState().services.slotMoveServices.length === 0;
  if (isRestored && history.location.pathname !== paymentCanceledUrl) await dispatch(resumePaidOrder());
  await dispatch(updateSlothDataInStore());
};

/** A reload empties the store. The steps then go on from the stored request or, without one, start again. */
export default function RequestGate({ children }: { children?: ReactNode }) {
  const page = useLoad(openSteps);
  const hasBegun = useAppSelector((state) => state.services.slotMoveServices.length > 0);
  const isOpen = OPEN_WITHOUT_REQUEST.includes(useLocation().pathname);
  return (
    <Loadable {...page} isKnown={hasBegun}>
      {hasBegun || isOpen ? children : <Redirect to={LANDING_PATH} />}
    </Loadable>
  );
}
