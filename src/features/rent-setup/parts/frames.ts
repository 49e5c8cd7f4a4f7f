import { backTo, goBack } from '@/core/navigation/actions';
import { decode } from '@/core/navigation/match';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { deleteSession } from '@/state/shared/tracking/session';
import { useMatch } from '@/ui/Routes';
import { confirm } from '@/ui/dialogs/confirm';
import { abandon } from '../guidedTexts';

/** Back and close for a page whose cross only leaves. The arrow leads to `previous`, if that is given. */
export const useFrame = (previous?: string) => {
  const dispatch = useAppDispatch();
  return {
    onBack: () => dispatch(previous ? backTo(previous) : goBack(1, GROW_TAB)),
    onClose: () => dispatch(backTo(GROW_TAB)),
  };
};

/** A step of the guided setup: its mode, and a frame whose cross deletes the session, unless that is being submitted. */
export const useGuidedStep = (backText?: string) => {
  const dispatch = useAppDispatch();
  const { onBack, onClose: leave } = useFrame();
  const status = decode(useMatch().params.status);
  const hasAnswers = useAppSelector(({ rentTrackV3: { address, addressId, rentAmount } }) =>
    Boolean(address || addressId || rentAmount),
  );
  const isSubmitting = useAppSelector((state) => state.rentTrackV3.isSubmittingSetup);
  const close = async () => {
    if (!hasAnswers || (await confirm(abandon))) await dispatch(deleteSession());
  };
  return {
    status,
    isEdit: status === 'EDIT' || status === 'EDIT_SELECTED',
    buttonText: status === 'EDIT' ? CTA.save : CTA.continue,
    frame: { onBack, backText, onClose: isSubmitting ? leave : close },
  };
};
