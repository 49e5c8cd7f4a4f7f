import { SuccessImageScreen } from '@/features/leasecard/shared/SuccessImageScreen';
import { Button } from '@/ui/Button';
import { LongShield } from '@/ui/Shield';
import { ConnectBand } from '@/ui/connections/ConnectBand';
import { useGuarantorService } from '../parts/useGuarantorService';
import { housingHand } from '../texts';

/** The renter has applied to the guarantor service; the rest happens on its own site. */
export default function HousingHandSuccessScreen() {
  const { isBusy, openSite, withdraw } = useGuarantorService();
  return (
    <SuccessImageScreen
      secondaryTitle={housingHand.sent.title}
      description={housingHand.sent.body}
      background={<ConnectBand />}
      buttonProps={{ text: housingHand.sent.button }}
      goNextCustom={openSite}
      isBtnLoading={isBusy}
      additionalButtons={
        <>
          <Button type="tertiary" height="small" text={housingHand.cancel} loading={isBusy} onPress={withdraw} />
          {/* It lies where the renter has just applied. */}
          <LongShield />
        </>
      }
    />
  );
}
