/*
 * Shows a footer with one button while the tracking has an inactive status, and nothing otherwise.
 * The card status picks between a fresh setup and a reconnection of the bank.
 */
import { RENT_INACTIVE_STATUSES } from '@/core/domain/rentTracking';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { RootState } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { currentTracking, selectCardStatus } from '@/state/shared/tracking/selectors';
import { Button } from '@/ui/Button';
import { PageFooter } from '@/ui/page/PageFooter';
import { startAgain } from '../actions';
import { reconnectPath } from '../rules';
import { texts } from '../texts';

/**
 * Looks the id up among the loaded connections instead of taking it from the tracking, so a
 * connection that is no longer in the list gives undefined.
 */
const trackedBankId = (state: RootState) =>
  state.plaidConnections.data.find(({ id }) => id === currentTracking(state)?.connectionId)?.id;

/** The way back to a running tracking: set it up again, or reconnect its bank. */
export const ActionBar = () => {
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectCardStatus);
  const bankId = useAppSelector(trackedBankId);
  // Past this point 'INACTIVE' leads to setup, and every other status in the list leads to the
  // bank.
  if (!RENT_INACTIVE_STATUSES.includes(status)) return null;
  return (
    <PageFooter>
      {status === 'INACTIVE' ? (
        <Button text={texts.setupRent} fontSize={16} onPress={() => dispatch(startAgain())} />
      ) : (
        <Button
          text={CTA.reconnectBankAccountTitle}
          fontSize={16}
          onPress={() => dispatch(push(reconnectPath(bankId)))}
        />
      )}
    </PageFooter>
  );
};
