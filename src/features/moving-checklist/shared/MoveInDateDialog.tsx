/*
 * Asks for the move-in date in a dialog and saves it through startChecklist. Content keeps the
 * typed text and passes it to TypedDateField, and the save button stays disabled until
 * validateTypedDate accepts that text. The button for an unknown date saves NO_DATE through the
 * same function and skips the check, since it does not use the text.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatDateSlashToDash, today } from '@/core/dates';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { NO_DATE } from '@/state/shared/moving/checklist';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { Message } from '@/ui/Message';
import { ConfirmationContent } from '@/ui/dialogs/ConfirmationDialog';
import { Dialog } from '@/ui/dialogs/Dialog';
import { startChecklist } from '../actions';
import { TypedDateField } from '../parts/TypedDateField';
import { dialogText as texts } from '../texts';
import { validateTypedDate } from '../typedDate';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** The saved date as "DD/MM/YYYY", if there is one. */
  selectedDate?: string;
  /**
   * Chooses the title and hides the introductory message. It is separate from selectedDate because
   * a renter may have answered before without giving a date.
   */
  isEdit?: boolean;
  /** Opens the checklist after saving. */
  isHomePage?: boolean;
};

const styles = StyleSheet.create({ unknown: { alignSelf: 'flex-start' } });

const titleOf = ({ isEdit }: Props) => (isEdit ? texts.editYourMoveInDate : texts.whenAreYouMoving);

const Content = (props: Props) => {
  const { onClose, selectedDate = '', isEdit, isHomePage = false } = props;
  const dispatch = useAppDispatch();
  // selectedDate is only the starting value: a later change of the prop does not replace what the
  // renter has typed.
  const [text, setText] = useState(selectedDate);
  const save = async (date: string) => {
    // If this rejects, onClose is not reached, so the dialog stays open with its text.
    await dispatch(startChecklist(date, isHomePage));
    onClose();
  };
  return (
    <ConfirmationContent
      title={titleOf(props)}
      buttons={[
        {
          text: CTA.save,
          disabled: validateTypedDate(text, today()).isError,
          // The date is sent as midnight UTC, whatever the device's time zone. The disabled check
          // above ensures that the text is a full date before it is converted.
          onPress: () => save(`${formatDateSlashToDash(text)}T00:00:00.000Z`),
        },
        { text: CTA.cancel, type: 'tertiary', onPress: onClose },
      ]}
    >
      {!isEdit && <Message text={texts.thisWillHelpToPersonalize} mt={0} mb={20} />}
      <TypedDateField text={text} onChange={setText} />
      <Button
        type="secondary"
        height="small"
        fontSize={14}
        shouldGrow={false}
        text={texts.iDontKnowYet}
        onPress={() => save(NO_DATE)}
        style={styles.unknown}
      />
      <Divider mt={20} mb={20} />
    </ConfirmationContent>
  );
};

/** Asks when the renter moves in, which starts the checklist. It stays open until that is saved. */
export default function MoveInDateDialog(props: Props) {
  // The dialog's label comes from titleOf as well, so it matches the visible title.
  return (
    <Dialog isVisible={props.isVisible} label={titleOf(props)} avoidKeyboard>
      <Content {...props} />
    </Dialog>
  );
}
