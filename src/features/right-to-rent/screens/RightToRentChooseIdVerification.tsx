import { useState } from 'react';
import { replace } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { ChooseEarlierCheck } from '@/features/identity/shared/ChooseEarlierCheck';
import type { EarlierCheck } from '@/features/identity/shared/formatList';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { reuseEarlierCheck } from '../actions';
import { chooseIdVerification as texts } from '../texts';

const INTRODUCTION = '/right-to-rent/introduction';

/** Only a UK or Irish passport is proof by itself, so any other document needs a confirmation. */
export default function RightToRentChooseIdVerification() {
  const dispatch = useAppDispatch();
  const [unconfirmed, setUnconfirmed] = useState<EarlierCheck>();
  return (
    <>
      <ChooseEarlierCheck
        newCheckPath={INTRODUCTION}
        onContinue={(check) => (check.isUkPassport ? dispatch(reuseEarlierCheck(check.id)) : setUnconfirmed(check))}
      />
      <ConfirmationDialog
        isVisible={Boolean(unconfirmed)}
        title={texts.title}
        text={texts.text}
        buttons={[
          { text: CTA.continue, onPress: () => dispatch(reuseEarlierCheck(unconfirmed?.id)) },
          { text: texts.havePassport, type: 'tertiary', onPress: () => dispatch(replace(INTRODUCTION)) },
        ]}
      />
    </>
  );
}
