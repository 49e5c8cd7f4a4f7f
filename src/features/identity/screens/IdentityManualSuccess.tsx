import picture from '@/assets/pictures/success-screens/income/success.png';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Background } from '@/features/leasecard/shared/Background';
import { SuccessImageScreen } from '@/features/leasecard/shared/SuccessImageScreen';
import { success as texts } from '../texts';

export default function IdentityManualSuccess() {
  const dispatch = useAppDispatch();
  return (
    <SuccessImageScreen
      {...texts}
      withClose={false}
      background={<Background source={picture} />}
      buttonProps={{ text: CTA.continue }}
      goNextCustom={() => dispatch(backTo('/identity-verification/overview'))}
    />
  );
}
