/*
 * Congratulates the renter on a finished checklist. markCompleted, called on mount, resolves with
 * the flag that opens the dialog; if it fails, the error is reported and the dialog stays closed.
 */
import { useState } from 'react';
import tick from '@/assets/pictures/moving-in-checklist/tick.png';
import { reportUnexpected } from '@/core/api/failures';
import { CTA } from '@/core/texts/CTA';
import { useOnMount } from '@/core/useOnMount';
import { PictureDialog } from '@/ui/dialogs/PictureDialog';
import { markCompleted } from '../actions';
import { texts } from '../texts';

/** Mount it while the checklist is complete. It opens once for each completion. */
export const SuccessDialog = () => {
  // Starts closed, so nothing flashes up before markCompleted has answered.
  const [isVisible, setVisible] = useState(false);
  useOnMount(() => void markCompleted().then(setVisible, reportUnexpected));
  const close = () => setVisible(false);
  return (
    <PictureDialog
      isVisible={isVisible}
      isQueued
      ignoresBackdrop
      picture={tick}
      pictureWidth={140}
      pictureHeight={140}
      title={texts.successTitle}
      text={texts.successText}
      buttons={[{ text: CTA.done, onPress: close }]}
      onClose={close}
    />
  );
};
