import { useState } from 'react';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { overview as texts } from '../texts';

type Props = {
  text?: string;
  /** What the renter should know before another proof is begun. */
  warning: string;
  /** Where the other proof is chosen. */
  to: string;
};

/** The way from a finished check to another proof, with a question in between. */
export const ChangeEvidence = ({ text = texts.somethingChanged, warning, to }: Props) => {
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  return (
    <>
      <Button type="tertiary" text={text} onPress={() => setAsking(true)} />
      <ConfirmationDialog
        isVisible={isAsking}
        title={texts.areYouSure}
        text={warning}
        onRequestClose={close}
        buttons={[
          { text: texts.updateEvidence, testID: 'update-evidence', onPress: () => dispatch(push(to)) },
          { text: CTA.cancel, type: 'tertiary', testID: 'something-changed-cancel', onPress: close },
        ]}
      />
    </>
  );
};
