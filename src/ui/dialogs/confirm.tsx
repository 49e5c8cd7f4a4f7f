import { history } from '@/core/navigation/history';
import { CTA } from '@/core/texts/CTA';
import { ConfirmationContent } from './ConfirmationDialog';
import type { DialogProps } from './Dialog';
import { nextDialogId, showDialog } from './dialogStack';

type Question = {
  title: string;
  text?: string;
  /** The button labels. */
  yes?: string;
  no?: string;
  /** False if the backdrop and Back do nothing. */
  isDismissible?: boolean;
  /** Work that runs while the sheet stays open. If it fails, the sheet closes and `confirm` rejects. */
  onYes?: () => Promise<unknown>;
  /** Called for the "no" button only, not when the sheet is dismissed or the page changes. */
  onNo?: () => unknown;
};

let dropOpenQuestion = () => {};

/**
 * Asks a yes/no question on top of whatever is open: `if (await confirm({ title })) dispatch(removeRent(id))`. Resolves
 * to false if the sheet is dismissed, the page changes or another `confirm` replaces it.
 */
export const confirm = ({ title, text, yes = CTA.yes, no = CTA.cancel, isDismissible = true, onYes, onNo }: Question) =>
  new Promise<boolean>((resolve) => {
    dropOpenQuestion();
    const id = nextDialogId();
    const { pathname } = history.location;

    const show = (isVisible: boolean) => {
      const props: DialogProps = {
        isVisible,
        label: title,
        onBackdropPress: dismiss,
        onRequestClose: dismiss,
        children: (
          <ConfirmationContent
            title={title}
            text={text}
            buttons={[
              { text: yes, onPress: accept },
              { text: no, type: 'tertiary', onPress: () => answer(false) && onNo?.() },
            ]}
          />
        ),
      };
      showDialog({ id, props, wrap: (children) => children, onFailure: decline });
    };
    let isOpen = true;
    let work: Promise<boolean> | undefined;
    /** Returns false if the question was already answered. */
    const answer = (isYes: boolean) => {
      if (!isOpen) return false;
      isOpen = false;
      stop();
      dropOpenQuestion = () => {};
      show(false);
      // Work that has started decides the outcome, even if the page has changed since.
      resolve(work ?? isYes);
      return true;
    };
    const decline = () => void answer(false);
    const dismiss = () => {
      if (isDismissible) decline();
    };
    const accept = () => {
      if (!onYes || !isOpen) return answer(true);
      work = onYes().then(() => true);
      const close = () => answer(true);
      return work.then(close, close);
    };
    const stop = history.listen(({ location }) => {
      if (location.pathname !== pathname) decline();
    });

    dropOpenQuestion = decline;
    show(true);
  });
