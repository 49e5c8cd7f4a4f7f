import { useState } from 'react';
import { useAsync } from '@/core/api/useAsync';
import { backTo } from '@/core/navigation/actions';
import { openGenericURL } from '@/core/navigation/openUrl';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { getJMILink, getMoveInIsSubmitted, submitMoveIn } from '@/state/shared/moving/api';
import { P } from '@/ui/Text';
import { LoadablePage } from '@/ui/page/LoadablePage';
import { JMIComplete } from '../parts/JMIComplete';
import { Submit } from '../parts/Submit';
import { moveInDateDetails as texts } from '../texts';

const EXIT_PATH = '/home/services';

/** Hands the renter's move to Just Move In, once. */
export default function MoveInDetails() {
  const dispatch = useAppDispatch();
  const status = useAsync(getMoveInIsSubmitted);
  const partner = useAsync(getJMILink);
  const [isJustSubmitted, setJustSubmitted] = useState(false);
  const wasSubmitted = Boolean(status.value?.isMoveInSubmittedToJMI);
  const link = partner.value?.lmiDirectLink;

  const submit = async () => {
    void Analytics.logEvent('moveInDateSubmitBtn');
    await submitMoveIn();
    // The partner may only have a page for this move now that it knows of it.
    if (!link) await partner.execute();
    setJustSubmitted(true);
  };
  const leave = () => dispatch(backTo(EXIT_PATH));
  return (
    <LoadablePage
      header={{ whiteHeader: true, withHelp: false, onCloseBtnPress: leave }}
      isLoading={status.isLoading || (wasSubmitted && partner.isLoading)}
      error={status.error ?? ''}
      onRetry={() => Promise.all([status.execute(), partner.execute()])}
    >
      {!wasSubmitted && <Submit onSubmit={submit} onClose={leave} />}
      <JMIComplete
        isVisible={wasSubmitted || isJustSubmitted}
        title={texts.complete.title}
        customDescription={
          <P>
            <P bold>{texts.complete.nextUp}</P>
            {texts.complete.next}
          </P>
        }
        btnText={link ? texts.continueToNextStep : CTA.done}
        onPress={() => {
          void openGenericURL(link);
          leave();
        }}
        onClose={leave}
      />
    </LoadablePage>
  );
}
