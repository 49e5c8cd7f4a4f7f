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
};

let dropOpenQuestion = () => {};

/**
 * Asks a yes/no question on top of whatever is open: `if (await confirm({ title })) dispatch(removeRent(id))`. Resolves
 * to false if the sheet is dismissed, the page changes or another `confirm` replaces it.
 */
export const confirm = ({ title, text, yes = CTA.yes, no = CTA.cancel }: Question) =>
  new Promise<boolean>((resolve) => {
    dropOpenQuestion();
    const id = nextDialogId();
    const { pathname } = history.location;

    const show = (isVisible: boolean) => {
      const props: DialogProps = {
        isVisible,
        label: title,
        onBackdropPress: decline,
        onRequestClose: decline,
        children: (
          <ConfirmationContent
            title={title}
            text={text}
            buttons={[
              { text: yes, onPress: () => answer(true) },
              { text: no, type: 'tertiary', onPress: decline },
            ]}
          />
        ),
      };
      showDialog({ id, props, wrap: (children) => children, onFailure: decline });
    };
    let isOpen = true;
    const answer = (isYes: boolean) => {
      if (!isOpen) return;
      isOpen = false;
      stop();
      dropOpenQuestion = () => {};
      show(false);
      resolve(isYes);
    };
    const decline = () => answer(false);
    const stop = history.listen(({ location }) => {
      if (location.pathname !== pathname) decline();
    });

    dropOpenQuestion = decline;
    show(true);
  });
