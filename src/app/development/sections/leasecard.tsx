import preferencesComplete from '@/assets/pictures/success-screens/rental-preferences/preferences-complete.png';
import passwordReset from '@/assets/pictures/success-screens/reset-email/password-reset.png';
import { Background } from '@/features/leasecard/shared/Background';
import { SuccessImageScreen } from '@/features/leasecard/shared/SuccessImageScreen';
import { Title } from '@/ui/Text';
import { page } from '../section';
import type { Section } from '../section';

const noop = () => {};

const Done = () => (
  <SuccessImageScreen
    background={<Background source={preferencesComplete} />}
    title="Awesome!"
    smallDescription="Your rental preferences are all done."
    buttonProps={{ text: 'Continue' }}
    goNextCustom={noop}
    goCloseCustom={noop}
  />
);

const Reset = () => (
  <SuccessImageScreen
    backgroundType="light"
    withClose={false}
    background={<Background source={passwordReset} />}
    customTitle={<Title bold>Password reset!</Title>}
    description="Success! Sign in with your new password to use Dovrel."
    buttonProps={{ text: 'Continue' }}
    goNextCustom={noop}
  />
);

export const leasecard: Section = {
  title: 'Leasecard',
  samples: { 'A step is done': page(Done), 'The same on a tint': page(Reset) },
};
