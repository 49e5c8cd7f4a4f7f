import type { ReactNode } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { useAppSelector } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { requireSession } from '../guidedActions';
import { useFrame } from '../parts/frames';
import { requireConsent, requireRent } from '../shortActions';

type Props = { children?: ReactNode };

/** Renders its children once `check` has loaded what they need. A check that isn't met navigates away. */
export const Gate = ({ check, children }: Props & { check: () => AsyncAction<unknown> }) => {
  const { onClose } = useFrame();
  return (
    <LoadablePage {...useLoad(check)} header={{ onCloseBtnPress: onClose, withHelp: false, whiteHeader: true }}>
      {children}
    </LoadablePage>
  );
};

/** Checks again when the session has ended while a step was open. */
export const SessionGate = ({ children }: Props) => {
  const hasSession = useAppSelector((state) => state.rentTrackV3.rtSessionData !== null);
  return <Gate check={requireSession}>{hasSession ? children : <Gate check={requireSession} />}</Gate>;
};
export const ConsentGate = (props: Props) => <Gate {...props} check={requireConsent} />;
export const RentGate = (props: Props) => <Gate {...props} check={requireRent} />;
