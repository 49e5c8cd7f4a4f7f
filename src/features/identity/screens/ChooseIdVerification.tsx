/*
 * Lets the renter reuse an earlier check, which is linked by its id, or go to the introduction for
 * a new one.
 */
import { useAppDispatch } from '@/core/store';
import { linkEarlierCheck } from '../actions';
import { ChooseEarlierCheck } from '../shared/ChooseEarlierCheck';

export default function ChooseIdVerification() {
  const dispatch = useAppDispatch();
  return (
    <ChooseEarlierCheck
      newCheckPath="/identity-verification/introduction"
      onContinue={({ id }) => dispatch(linkEarlierCheck(id))}
    />
  );
}
