import type { ReactNode } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { useLocation } from '@/core/navigation/query';
import { useAppSelector } from '@/core/store';
import { Redirect } from '@/ui/Routes';
import { Loadable } from '@/ui/loading/Loadable';
import { LANDING_PATH, stepPaths } from '../paths';
import { updateSlothDataInStore } from '../steps';

/** A reload empties the store. The steps then go on from the stored request or, without one, start again. */
export default function RequestGate({ children }: { children?: ReactNode }) {
  const page = useLoad(updateSlothDataInStore);
  const hasBegun = useAppSelector((state) => state.services.slotMoveServices.length > 0);
  const isFirstStep = useLocation().pathname === stepPaths.services('create');
  return (
    <Loadable {...page} isKnown={hasBegun}>
      {hasBegun || isFirstStep ? children : <Redirect to={LANDING_PATH} />}
    </Loadable>
  );
}
