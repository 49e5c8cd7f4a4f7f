import { goBack } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { leaveFlow } from '../actions';

/** The back link and the cross of a step. */
export const useFlowFrame = (backText?: string) => {
  const dispatch = useAppDispatch();
  return { backText, onBack: () => dispatch(goBack(1, '/services/sky')), onClose: () => dispatch(leaveFlow()) };
};
