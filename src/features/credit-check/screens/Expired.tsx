import { backTo, push } from '@/core/navigation/actions';
import { LEASECARD_TAB } from '@/core/navigation/tabPaths';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { P } from '@/ui/Text';
import { ExplanationBlock } from '@/ui/forms/ExplanationBlock';
import { ExperianLogo, PageContainer, ResultTitle } from '../parts/PageContainer';
import { RETRY_PATH } from '../rules';
import { expired as texts } from '../texts';

/** The renter has changed a detail on which the last check rests. */
export default function Expired() {
  const dispatch = useAppDispatch();
  const isSelfCertified = useAppSelector((state) => state.auth.user.selfCertified);
  return (
    <PageContainer
      primaryButtonConfig={{ text: CTA.checkAndRetry, onPress: () => dispatch(push(RETRY_PATH)) }}
      secondaryButtonConfig={{ text: texts.skip, onPress: () => dispatch(backTo(LEASECARD_TAB)) }}
    >
      <ResultTitle withWarning>{texts.title}</ResultTitle>
      {isSelfCertified && <P align="center">{texts.selfCertified}</P>}
      <ExplanationBlock text={texts.note} mt={0} />
      <ExperianLogo />
    </PageContainer>
  );
}
