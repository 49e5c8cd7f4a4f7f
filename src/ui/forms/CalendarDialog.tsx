import { useState } from 'react';
import { View } from 'react-native';
import { formatDate, today, DATE_FORMAT_DASHED } from '@/core/dates';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Calendar } from '@/ui/forms/Calendar';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { createStyles } from '@/ui/theme';

type Props = {
  title: string;
  backText: string;
  btnText: string;
  isVisible: boolean;
  onClose: () => void;
  /** Called with "YYYY-MM-DD". The dialog closes once it resolves, and stays open if it rejects. */
  onDateSelect: (day: string) => unknown;
  /** The saved date, as an ISO string. */
  initialValue?: string;
  /** The earliest day, as "YYYY-MM-DD". Today by default. */
  minDate?: string;
};

const useStyles = createStyles(() => ({ content: { flexGrow: 1 }, title: { fontSize: 30, marginBottom: 20 } }));

/** A full-page dialog that asks for a day. */
export const CalendarDialog = (props: Props) => {
  const { title, backText, btnText, isVisible, onClose, onDateSelect, initialValue, minDate } = props;
  const styles = useStyles();
  const now = formatDate(today(), DATE_FORMAT_DASHED);
  const [chosen, setChosen] = useState<string>();
  const earliest = minDate ?? now;
  const known = initialValue ? formatDate(initialValue, DATE_FORMAT_DASHED) : now;
  // The saved day may be too early by now.
  const day = chosen ?? (known > earliest ? known : earliest);
  const confirm = async () => {
    await onDateSelect(day);
    onClose();
  };
  return (
    <FullpageDialog
      isVisible={isVisible}
      label={title}
      onClose={onClose}
      withoutPaddingTop
      withCustomHeader={
        <StepHeader
          whiteHeader
          withHelp={false}
          leftBtnText={backText}
          onLeftBtnPress={onClose}
          onCloseBtnPress={onClose}
        />
      }
      content={
        <View style={styles.content}>
          <Heading level={2} bold style={styles.title}>
            {title}
          </Heading>
          <Calendar value={day} onChange={setChosen} minDate={earliest} />
        </View>
      }
      pageFooter={<Button text={btnText} testID="date-confirm-btn" onPress={confirm} />}
    />
  );
};
