import picture from '@/assets/pictures/success-screens/reset-email/password-reset.png';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Background } from '@/features/leasecard/shared/Background';
import { SuccessImageScreen } from '@/features/leasecard/shared/SuccessImageScreen';
import { Heading } from '@/ui/Heading';
import { resetPassword } from '../texts';

const texts = resetPassword.success;

/** The new password is set: the renter can sign in with it, even if somebody else is signed in on this device. */
export default function ResetPasswordSuccessScreen() {
  const dispatch = useAppDispatch();
  return (
    <SuccessImageScreen
      backgroundType="light"
      withClose={false}
      background={<Background source={picture} />}
      customTitle={
        <Heading level={1} bold style={{ fontSize: 45, lineHeight: 47 }}>
          {texts.title}
        </Heading>
      }
      description={texts.description}
      buttonProps={{ text: CTA.continue }}
      goNextCustom={() => dispatch(push('/auth/logout'))}
    />
  );
}
