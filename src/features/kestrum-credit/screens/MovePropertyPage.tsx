/*
 * Asks when the renter moved in and then saves the new address, joining the entry in the store
 * with the chosen start date.
 */
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { requestAddAddress } from '@/state/shared/addresses/actions';
import { Redirect } from '@/ui/Routes';
import { MoveInMonth } from '@/ui/address/MoveInMonth';
import { backToConfirm, closeSetup, CONFIRM } from '../navigation';
import { address as texts } from '../texts';

export default function MovePropertyPage() {
  const dispatch = useAppDispatch();
  const address = useAppSelector((state) => state.kestrumCredit.kestrumCreditEditAddress);
  // An entry with an id is already saved, and submitting it here would add it a second time;
  // without an entry there is nothing to add. Both cases return to the confirmation.
  if (!address || address.id) return <Redirect to={CONFIRM} />;
  return (
    <MoveInMonth
      title={texts.moveIn}
      buttonText={CTA.save}
      onSubmit={(startDate) => dispatch(requestAddAddress({ ...address, startDate }))}
      onSuccess={() => dispatch(backTo(CONFIRM))}
      backText={texts.back}
      onBack={() => dispatch(backToConfirm())}
      onClose={() => dispatch(closeSetup())}
    />
  );
}
