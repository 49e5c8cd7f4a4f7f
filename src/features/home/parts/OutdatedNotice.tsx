import { CTA } from '@/core/texts/CTA';
import { usePassportStatuses } from '@/state/shared/statuses/usePassportStatuses';
import { Message } from '@/ui/Message';
import { outdatedNotice } from '../texts';

/** Says that the tabs show the device's copy of the statuses, because loading them failed. */
export const OutdatedNotice = () => {
  const { isKnown, isConfirmed, error, onRetry } = usePassportStatuses();
  if (!isKnown || isConfirmed || !error) return null;
  return (
    <Message
      type="error"
      text={outdatedNotice}
      mt={0}
      withButton
      buttonProps={{ type: 'secondary', height: 'small', fontSize: 14, text: CTA.tryAgain, onPress: onRetry }}
    />
  );
};
