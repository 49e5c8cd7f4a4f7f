import { SuccessImageScreen } from '@/features/leasecard/shared/SuccessImageScreen';
import { ConnectBand } from '@/ui/connections/ConnectBand';
import { Outcome } from '../parts/Outcome';
import { useGuarantorService } from '../parts/useGuarantorService';
import { housingHand } from '../texts';

/** The guarantor service vouches for the renter. */
export default function ApplicationApproved() {
  const { openSite } = useGuarantorService();
  return (
    <SuccessImageScreen
      background={<ConnectBand />}
      buttonProps={{ text: housingHand.approved.button }}
      goNextCustom={openSite}
    >
      <Outcome title={housingHand.approved.title} body={housingHand.approved.body} />
    </SuccessImageScreen>
  );
}
