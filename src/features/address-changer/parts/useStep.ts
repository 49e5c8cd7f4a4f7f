import { backTo, goBack, push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useMatch } from '@/ui/Routes';
import { EXIT_PATH, LANDING_PATH, paymentCanceledUrl } from '../paths';
import type { ScreenMode } from '../paths';

/** What a step's mode decides: its button, back and close, and where it goes once saved. */
export const useStep = () => {
  const dispatch = useAppDispatch();
  const mode: ScreenMode = useMatch().params.mode === 'edit' ? 'edit' : 'create';
  const isEdit = mode === 'edit';
  const onBack = () => dispatch(goBack(1, isEdit ? paymentCanceledUrl : LANDING_PATH));
  const goOn = (next: string, stepsBack = 1) => (isEdit ? goBack(stepsBack, paymentCanceledUrl) : push(next));
  return {
    mode,
    isEdit,
    buttonText: isEdit ? CTA.update : CTA.next,
    frame: { onBack, onClose: isEdit ? onBack : () => dispatch(backTo(EXIT_PATH)) },
    /** Saves the answer, then opens `next` or, in edit mode, returns to the confirmation. */
    finish: (save: AsyncAction, next: string, stepsBack?: number) => {
      const work: AsyncAction = async (run) => {
        await run(save);
        run(goOn(next, stepsBack));
      };
      return dispatch(work);
    },
  };
};
