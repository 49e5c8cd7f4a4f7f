import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import type { RightToRentRequest } from '@/state/rightToRent';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { acceptRtr, declineRtr } from '../actions';
import { allowAccess as texts } from '../texts';

export type AnsweredRequest = { request: RightToRentRequest; list: 'active' | 'declined' };

/** Reverses an earlier answer, unless the agent relies on it for an active tenancy. */
export const ChangeAccessDialog = ({ answered, onClose }: { answered?: AnsweredRequest; onClose: () => void }) => {
  const dispatch = useAppDispatch();
  const isGranted = answered?.list === 'active';
  const change = async () => {
    if (!answered) return;
    await dispatch((isGranted ? declineRtr : acceptRtr)({ id: answered.request.id, prevState: answered.list }));
    onClose();
  };
  const content =
    isGranted && answered.request.status === 'COMPLETED'
      ? { title: texts.unableToChange, text: texts.activeTenancy, buttons: [{ text: CTA.close, onPress: onClose }] }
      : {
          title: texts.change,
          buttons: [
            { text: isGranted ? CTA.decline : texts.grant, onPress: change },
            { text: CTA.cancel, type: 'tertiary' as const, onPress: onClose },
          ],
        };
  return <ConfirmationDialog isVisible={Boolean(answered)} {...content} />;
};
