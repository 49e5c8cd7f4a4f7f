/*
 * Shows the state of rent tracking in a GrowCard: a reminder, or a possible alert followed by
 * progress and amounts. Requests and store data are first reduced to a few facts, from which
 * rentCardState derives the card's type and its analytics event and rentButtonText the button.
 * Hence the look, the button and the logging rest on the same facts. Events go out for data loaded
 * on this visit and, through useTileEvent, after the state has settled.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/assets/icons/glyphs';
import { joinLoads } from '@/core/api/useLoad';
import { missedRentLogs } from '@/core/events/missedRent';
import { formatValue } from '@/core/formatters';
import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { resolveMissedPayment } from '@/state/shared/tracking/dashboard';
import { hasTracking, isResolvable, trackingPath } from '@/state/shared/tracking/selectors';
import { FontIcon } from '@/ui/FontIcon';
import { Caption, P } from '@/ui/Text';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { createStyles, useTheme } from '@/ui/theme';
import { getRentPayDates, rentButtonText, rentCardState, shownSetting, trackedText } from '../rentCard';
import { buttons, rentCard as texts } from '../tabTexts';
import { Figures, GrowCard } from './GrowCard';
import { Pill } from './Pill';
import { hasLoaded } from './useTabLoads';
import type { CardProps } from './useTabLoads';

const useStyles = createStyles((theme) => ({
  alert: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: theme.lightestPink },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dark: { flexShrink: 1, color: theme.black },
  link: { color: theme.primaryText, textDecorationLine: 'underline' },
  divider: { height: 1, backgroundColor: theme.divider },
  bar: { marginTop: 4 },
}));

/**
 * The three content parts form one sentence with the middle one in bold. They are nested in a
 * single text, so they wrap together, and any spaces between them must be in the texts themselves.
 */
type MessageProps = {
  iconName: IconName;
  title: string;
  contentLeft: string;
  contentMid?: string;
  contentRight?: string;
  btnClick: () => unknown;
};

const AppCardMessage = ({ iconName, title, contentLeft, contentMid, contentRight, btnClick }: MessageProps) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.alert}>
      <View style={styles.row}>
        <FontIcon name={iconName} color={theme.darkPink} />
        <P bold style={styles.dark}>
          {title}
        </P>
      </View>
      <P small style={styles.dark}>
        {contentLeft}
        <P small bold style={styles.dark}>
          {contentMid}
        </P>
        {contentRight}
      </P>
      <Pill look="error" text={buttons.resolveNow} about={title} onPress={btnClick} />
    </View>
  );
};

/**
 * The edit link has no handler of its own. It is plain text, and a tap on it reaches the card
 * around it, which opens the tracking path.
 */
const AppCardMoveReminder = () => {
  const styles = useStyles();
  const date = useAppSelector((state) => state.rentTrackV3.moveInDate);
  return (
    <>
      <P small>{texts.reminder}</P>
      <View style={styles.divider} />
      <View>
        <Caption>{texts.moveInDate}</Caption>
        <View style={styles.row}>
          <P small bold style={styles.dark}>
            {date}
          </P>
          <P small style={styles.link}>
            {texts.edit}
          </P>
        </View>
      </View>
    </>
  );
};

const AppCardDate = ({ isAlarming }: { isAlarming: boolean }) => {
  const styles = useStyles();
  const theme = useTheme();
  const payments = useAppSelector((state) => state.rentTrackV3.paymentsAll);
  const paymentDay = useAppSelector((state) => state.rentTrackV3.settings.active?.paymentDay);
  const { lastPaymentDate, nextPaymentDate, total, progress = 0 } = getRentPayDates(payments, paymentDay);
  // Without a total there is nothing to divide by, and an alarming card shows no progress either.
  // In both cases the bar is empty, grey and without a marker. Otherwise progress becomes a
  // percentage: 12 of 30 gives 100 * 12 / 30 = 40.
  const isValid = !isAlarming && total !== undefined;
  return (
    <>
      <ProgressBar
        label={texts.progress}
        progress={isValid ? (100 * progress) / total : 0}
        height={6}
        isRounded
        hasMarker={isValid}
        color={theme.success}
        trackColor={isValid ? theme.greenLight03 : theme.paleGrey}
        style={styles.bar}
      />
      <Figures
        figures={[
          [texts.lastPayment, lastPaymentDate],
          [texts.nextPayment, nextPaymentDate],
        ]}
      />
      <View style={styles.divider} />
    </>
  );
};

const AppCardAmount = () => {
  const { settings, totalCount, totalAmount } = useAppSelector((state) => state.rentTrackV3);
  // A missing setting or payment falls back to an amount of 0 and the frequency OTHER, so the row
  // can still be drawn.
  const { amount = 0, frequency = 'OTHER' } = shownSetting(settings)?.payment ?? {};
  // A frequency without a text here leaves the rent without a suffix; with "month" it would end in
  // " /month".
  const per = texts.per[frequency];
  return (
    <Figures
      figures={[
        [texts.rent, formatValue(amount, true) + (per ? ` /${per}` : '')],
        [texts.tracked, trackedText(totalCount, frequency)],
        [texts.total, formatValue(totalAmount, true)],
      ]}
    />
  );
};

const TILE_EVENT_DELAY_MS = 1000;

/** Logs the state that the card settles in, at the latest when the tab is left. */
const useTileEvent = (event?: string) => {
  // The event not yet logged. It is a ref because the cleanup on leaving must see the latest
  // value, and a change must not cause a render.
  const pending = useRef<string>(undefined);
  // A new event cancels the timer of the one before, so short-lived states aren't logged. If A is
  // followed by B after 400 ms, A is dropped and B goes out at 1400 ms. An undefined event clears
  // what was pending and logs nothing.
  useEffect(() => {
    pending.current = event;
    const timer = setTimeout(() => {
      if (event) void Analytics.logEvent(event);
      // Marks the event as done; otherwise it would be logged a second time on leaving.
      pending.current = undefined;
    }, TILE_EVENT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [event]);
  // The empty dependency list makes this cleanup run on unmounting and not on a change of event.
  // Leaving cancels the timer above, so an event still waiting is sent from here instead.
  useEffect(
    () => () => {
      if (pending.current) void Analytics.logEvent(pending.current);
    },
    [],
  );
};

export const RentTrackingApp = ({ loads }: CardProps) => {
  const dispatch = useAppDispatch();
  const { settings, hasReminders, tAndCStatus } = useAppSelector((state) => state.rentTrackV3);
  const missed = useAppSelector((state) => state.missingRentPayment.missRentPaymentData);
  const hasBanks = useAppSelector((state) => state.plaidConnections.data.length > 0);
  const target = useAppSelector(trackingPath);

  // The banks matter only once the tracking has lost its own.
  const needsBanks = settings.active?.connectionStatus === 'DISCONNECTED';
  // While the tracking still has its connection, the banks request is left out, so neither its
  // delay nor its failure holds back this card.
  const needed = [loads.tracking, loads.missed, ...(needsBanks ? [loads.banks] : [])];
  const load = joinLoads(...needed);
  // An id exists once the request has loaded and the payment can still be resolved. Both the
  // missed state and its button build on it, so an old payment in the store raises no alert before
  // the load is done.
  const missedId = hasLoaded(loads.missed) && isResolvable(missed) ? missed.id : undefined;
  const facts = { settings, hasReminders, hasBanks, hasOpenMissedPayment: missedId !== undefined };
  const { type, firebaseEvent } = rentCardState(facts);
  const isTracking = hasTracking(settings);
  // Colours the header icon and the button, and empties the progress bar. A new alarming type has
  // to be added here too.
  const isAlarming = type === 'error' || type === 'disconnected' || type === 'missed';

  const event = isTracking ? firebaseEvent : 'hwTileRentTrackShownBlank';
  // Data left from an earlier visit gives undefined, which keeps the event back until each needed
  // request is fresh. The list is the one used for the card's load, so the banks count here under
  // the same condition.
  useTileEvent(needed.every(({ isFresh }) => isFresh) ? event : undefined);
  const freshMissedId = loads.missed.isFresh ? missedId : undefined;
  // Depends on the id, so further renders with the same missed payment don't log it again, while
  // another payment does.
  useEffect(() => {
    if (freshMissedId) void missedRentLogs.missedRentTriggered();
  }, [freshMissedId]);

  // Used when tracking is on and no reminder is due. The check of missedId beside the type also
  // assures TypeScript that resolveMissedPayment gets an id.
  const details = (
    <>
      {type === 'missed' && missedId ? (
        <AppCardMessage
          iconName="info"
          {...texts.missed}
          btnClick={() => dispatch(resolveMissedPayment(missedId, 'dovrel-grow'))}
        />
      ) : null}
      {type === 'disconnected' && (
        <AppCardMessage
          iconName="icon-disconnect"
          {...texts.disconnected}
          btnClick={() => dispatch(push('/account/banks'))}
        />
      )}
      <AppCardDate isAlarming={isAlarming} />
      <AppCardAmount />
    </>
  );
  // Without tracking the child is false, and GrowCard shows its header alone. Reminders take
  // precedence over the details, so no alert message appears next to a reminder.
  return (
    <GrowCard
      icon="icons-speedometer"
      title={texts.title}
      load={load}
      isAlarming={isAlarming}
      btnText={rentButtonText(facts, tAndCStatus)}
      onPress={() => dispatch(push(target))}
      testID="rent-tracking"
    >
      {isTracking && (hasReminders ? <AppCardMoveReminder /> : details)}
    </GrowCard>
  );
};
