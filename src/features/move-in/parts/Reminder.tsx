import { useState } from 'react';
import { View } from 'react-native';
import { useAsync } from '@/core/api/useAsync';
import { Analytics } from '@/core/services/analytics';
import { CTA } from '@/core/texts/CTA';
import { sendMoveInReminder } from '@/state/shared/moving/api';
import { Message } from '@/ui/Message';
import { LinkText, P } from '@/ui/Text';
import { Loader } from '@/ui/loading/Loader';
import { createStyles } from '@/ui/theme';
import { moveInDateDetails } from '../texts';
import { JMIComplete } from './JMIComplete';

const texts = moveInDateDetails.reminder;

const useStyles = createStyles(() => ({
  block: { marginTop: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 30 },
  link: { flexShrink: 1 },
}));

/** For renters who can't answer yet. */
export const Reminder = () => {
  const styles = useStyles();
  const [isThanking, setThanking] = useState(false);
  const { isLoading, error, execute } = useAsync(
    async () => {
      void Analytics.logEvent('jmiReminderTriggered');
      await sendMoveInReminder();
      setThanking(true);
    },
    { isManual: true },
  );
  const close = () => setThanking(false);
  return (
    <View style={styles.block}>
      <P bold black>
        {texts.title}
      </P>
      <View style={styles.row}>
        <LinkText onPress={() => isLoading || execute()} style={styles.link}>
          {texts.link}
        </LinkText>
        {isLoading && <Loader size={30} />}
      </View>
      <Message type="error" text={error} />
      <JMIComplete
        isVisible={isThanking}
        title={texts.thanks}
        description={texts.checkIn}
        btnText={CTA.done}
        onPress={close}
        onClose={close}
      />
    </View>
  );
};
