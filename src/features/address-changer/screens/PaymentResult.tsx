import banner from '@/assets/pictures/address-changer/success-banner.png';
import logo from '@/assets/pictures/address-changer/success-logo.png';
import { backTo } from '@/core/navigation/actions';
import { useNavigationState } from '@/core/navigation/query';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Redirect } from '@/ui/Routes';
import { P, PrimaryText } from '@/ui/Text';
import { PictureDialog } from '@/ui/dialogs/PictureDialog';
import { EXIT_PATH, paymentCanceledUrl } from '../paths';
import { texts } from '../texts';

export default function PaymentResult() {
  const dispatch = useAppDispatch();
  const { isApproved } = useNavigationState<{ isApproved: boolean }>();
  // The confirmation settles a stored order, and leads back here if it is paid.
  if (!isApproved) return <Redirect to={paymentCanceledUrl} />;
  return (
    <PictureDialog
      isVisible
      banner={banner}
      picture={logo}
      pictureWidth={72}
      pictureHeight={72}
      title={texts.result.title}
      text={texts.result.text}
      buttons={[{ text: CTA.close, onPress: () => dispatch(backTo(EXIT_PATH)) }]}
    >
      <PrimaryText dark align="center" style={{ marginTop: 8 }}>
        {texts.result.whatNext}
      </PrimaryText>
      <P align="center">{texts.result.next}</P>
    </PictureDialog>
  );
}
