import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { push } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { resolveMissedPayment } from '@/state/shared/tracking/dashboard';
import type { CardStatus } from '@/state/shared/tracking/selectors';
import { Button } from '@/ui/Button';
import { FontIcon } from '@/ui/FontIcon';
import { LinkText, P } from '@/ui/Text';
import { createStyles, useTheme } from '@/ui/theme';
import { openSetup } from '../actions';
import { states, texts } from '../texts';

/** The test id of the tracking's state. */
export const STATUS_LABEL = 'rent-tracking-status-label';

const useStyles = createStyles((theme) => ({
  box: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: theme.lightestPink01 },
  calm: { backgroundColor: theme.primaryVeryLight },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, color: theme.black },
  link: { color: theme.errorText, textDecorationColor: theme.errorText },
  button: { alignSelf: 'flex-start', width: 'auto', marginTop: 4 },
}));

type Props = {
  icon: IconName;
  title?: string;
  titleTestID?: string;
  text: ReactNode;
  /** Nothing is wrong, and nothing needs doing. */
  isCalm?: boolean;
  button?: { text: string; onPress: () => unknown };
};

export const Notice = ({ icon, title, titleTestID, text, isCalm, button }: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={[styles.box, isCalm && styles.calm]}>
      <View style={styles.row}>
        <FontIcon name={icon} size={20} color={isCalm ? theme.primary : theme.darkPink} />
        <P bold testID={titleTestID} style={styles.title}>
          {title}
        </P>
      </View>
      <P small>{text}</P>
      {button && <Button {...button} height="medium" fontSize={15} ph={20} shouldGrow={false} style={styles.button} />}
    </View>
  );
};

/** Why the tracking isn't simply active, and what to do about it. */
export const StatusNotice = ({ status }: { status: Exclude<CardStatus, 'ACTIVE'> }) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const missedId = useAppSelector((state) => state.missingRentPayment.missRentPaymentData?.id);
  const heading = { title: states[status].title, titleTestID: STATUS_LABEL };

  if (status === 'MISSED') {
    const resolve = () => missedId && dispatch(resolveMissedPayment(missedId, 'payment-list'));
    const text = (
      <>
        {texts.weCouldntFind}
        <P small bold>
          {texts.ofTheMonth}
        </P>
        {texts.toReportThisPayment}
      </>
    );
    return <Notice {...heading} icon="info" text={text} button={{ text: texts.resolveNowTitle, onPress: resolve }} />;
  }
  if (status === 'INACTIVE') {
    const text = (
      <>
        {states.INACTIVE.desc}{' '}
        <LinkText small onPress={() => dispatch(openSetup())} style={styles.link}>
          {texts.setupNow}
        </LinkText>
      </>
    );
    return <Notice {...heading} icon="icon-pause" text={text} />;
  }
  const button = { text: texts.reconnectNow, onPress: () => dispatch(push('/account/banks')) };
  return <Notice {...heading} icon="icon-disconnect" text={states[status].desc} button={button} />;
};
