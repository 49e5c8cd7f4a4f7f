import picture from '@/assets/pictures/credit_check/why-different.png';
import { goBack } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { StepFormButton } from '@/ui/Button';
import { P } from '@/ui/Text';
import { StepPage } from '@/ui/page/StepPage';
import { ExperianLogo } from '../parts/PageContainer';
import { PagePicture } from '../parts/PagePicture';
import { whyDifferent as texts } from '../texts';

export default function WhyCreditScoreDiff() {
  const dispatch = useAppDispatch();
  const close = () => dispatch(goBack(1, '/credit-check/overview'));
  return (
    <StepPage
      header={{ onCloseBtnPress: close, image: <ExperianLogo isSmall />, withHelp: false }}
      pageContent={{ title: texts.title, smallText: texts.text }}
      message={{ text: texts.message, mb: 15 }}
      pageFooter={<StepFormButton text={CTA.close} onPress={close} />}
    >
      <P small>{texts.support}</P>
      <PagePicture source={picture} />
    </StepPage>
  );
}
