import { useState } from 'react';
import { View } from 'react-native';
import { formatDate, today, DATE_FORMAT_DASHED } from '@/core/dates';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { StepHeader } from '@/ui/headers/StepHeader';
import { Calendar } from '@/ui/forms/Calendar';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { createStyles } from '@/ui/theme';
import { calendarDialog as texts } from '../texts';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** Called with "YYYY-MM-DD". The button is busy until the promise settles. */
  onDateSelect: (day: string) => unknown;
  /** The saved date, as an ISO string. */
  initialValue?: string;
};

const useStyles = createStyles(() => ({ content: { flexGrow: 1 }, title: { fontSize: 30, marginBottom: 20 } }));

/** Asks for the day of the move. */
export const CalendarDialog = ({ isVisible, onClose, onDateSelect, initialValue }: Props) => {
  const styles = useStyles();
  const now = formatDate(today(), DATE_FORMAT_DASHED);
  const [chosen, setChosen] = useState<string>();
  const known = initialValue ? formatDate(initialValue, DATE_FORMAT_DASHED) : '';
  // A day that has passed can't be chosen any more.
  const day = chosen ?? (known > now ? known : now);
  return (
    <FullpageDialog
      isVisible={isVisible}
      label={texts.title}
      onClose={onClose}
      withoutPaddingTop
      withCustomHeader={
        <StepHeader
          whiteHeader
          withHelp={false}
          leftBtnText={texts.backText}
          onLeftBtnPress={onClose}
          onCloseBtnPress={onClose}
        />
      }
      content={
        <View style={styles.content}>
          <Heading level={2} bold style={styles.title}>
            {texts.title}
          </Heading>
          <Calendar value={day} onChange={setChosen} minDate={now} />
        </View>
      }
      pageFooter={<Button text={texts.btnText} testID="date-confirm-btn" onPress={() => onDateSelect(day)} />}
    />
  );
};
