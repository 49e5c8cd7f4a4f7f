import { useAppDispatch, useAppSelector } from '@/core/store';
import { Message } from '@/ui/Message';
import { checkPendingOrder } from '../pendingOrder';
import { pendingOrder, processing } from '../texts';

/** Warns of a payment that may have been made but isn't confirmed. Needs `checkPendingOrder`. */
export const PendingOrder = ({ onSettled }: { onSettled: () => unknown }) => {
  const dispatch = useAppDispatch();
  const isPending = useAppSelector((state) => state.rentTrackV3.isOrderPending);
  const check = async () => {
    if (!(await dispatch(checkPendingOrder()))) await onSettled();
  };
  if (!isPending) return null;
  return (
    <Message
      type="warn"
      bold={false}
      mt={0}
      text={pendingOrder}
      withButton
      buttonProps={{ text: processing.checkAgain, type: 'secondary', height: 'medium', fontSize: 16, onPress: check }}
    />
  );
};
