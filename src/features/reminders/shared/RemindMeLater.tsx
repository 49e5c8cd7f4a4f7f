/*
 * Renders one card that offers a reminder, with a checkbox whose value and change handler belong
 * to the parent. A selector over the store decides whether the card appears, and it is exported so
 * that others can apply the same test. Texts passed in as props win over those of the host page.
 * On mount the card also requests the reminder status and logs an impression.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { Analytics } from '@/core/services/analytics';
import { ARE_PRODUCT_REMINDER_ACTIVE, PRODUCT_REMINDER_OFFERS } from '@/core/services/remoteKeys';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { RootState } from '@/core/store';
import { isWeb } from '@/platform/os';
import { requestProductReminderPopupStatus } from '@/state/shared/smartPopup/actions';
import { Heading } from '@/ui/Heading';
import { Caption, P, PrimaryText } from '@/ui/Text';
import { Checkbox } from '@/ui/forms/Checkbox';
import { createStyles } from '@/ui/theme';
import { remindMeLaterOffers } from '../texts';

export type ReminderPage = keyof typeof remindMeLaterOffers;

/** Whether reminders are offered. Never to guarantors. */
export const areRemindersOffered = ({ smartPopup, statuses }: RootState) => {
  // Any guarantor status other than these two lets the result depend on the popup flag alone. A
  // falsy flag is returned as it is, so callers should test for truthiness rather than compare
  // with `false`.
  const { status } = statuses.passport.guaranteedRentersState;
  return smartPopup.reminderPopupStatus && status !== 'PENDING' && status !== 'DONE';
};

/** The offer's analytics parameters. */
type Tracking = { instanceId?: string; productId?: string; promoId?: string; targetUrl?: string; section?: string };

type Props = Tracking & {
  /** The host page, which provides the fallback texts. */
  sourcePage: ReminderPage;
  value: boolean;
  onCheck: (isChecked: boolean) => void;
  /** Renders inline with a border. Otherwise the card floats at the bottom of its container. */
  border?: boolean;
  /**
   * An empty string counts as missing here and in the two texts below, because the card picks with
   * `||`. A header of '' therefore shows the page's `weHaveGot`.
   */
  header?: string;
  title?: string;
  subtitle?: string;
  isLoading?: boolean;
};

const useStyles = createStyles((theme) => ({
  card: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 375,
    gap: 8,
    paddingTop: 20,
    paddingHorizontal: 20,
    paddingBottom: 16,
    borderRadius: 10,
    backgroundColor: theme.white,
  },
  bordered: { borderWidth: 1, borderColor: theme.border06 },
  floating: { position: 'absolute', bottom: 20, boxShadow: '0 4px 16px rgba(26, 16, 84, 0.12)' },
  title: { fontSize: 22, lineHeight: 28 },
  note: { color: theme.textColor },
}));

/**
 * The defaults turn missing values into empty strings, so a card without a section logs the
 * location 'LC_'. The effect depends on the single strings, not on the props object, so a parent
 * that merely renders again, say after a tick of the checkbox, logs nothing new.
 */
const useLogShown = ({ instanceId = '', productId = '', promoId = '', targetUrl = '', section = '' }: Tracking) =>
  useEffect(() => {
    void Analytics.logEvent('adVend', {
      instance_id: instanceId,
      location: `LC_${section}`,
      product_id: productId,
      promo_id: promoId,
      slot: 'remind_later',
      target_url: targetUrl,
      type: 'remind_later',
      visible: 1,
    });
  }, [instanceId, productId, promoId, section, targetUrl]);

/** Offers a reminder about a product. `ReminderOffers` renders these for a page. */
export const RemindMeLater = (props: Props) => {
  const { sourcePage, value, onCheck, border, isLoading } = props;
  const texts = remindMeLaterOffers[sourcePage];
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isOffered = useAppSelector(areRemindersOffered);
  useLogShown(props);
  // Runs once per mounted card, so a page with three cards dispatches this three times.
  useEffect(() => {
    void dispatch(requestProductReminderPopupStatus(ARE_PRODUCT_REMINDER_ACTIVE, PRODUCT_REMINDER_OFFERS));
  }, [dispatch]);

  // This return has to stay below the hooks, since React needs them to run in the same order on
  // every render.
  if (!isOffered) return null;
  return (
    <View style={[styles.card, border ? styles.bordered : styles.floating]}>
      <P small>{props.header || texts.weHaveGot}</P>
      <Heading level={2} bold style={styles.title}>
        {props.title || texts.contentInsurance}
      </Heading>
      <PrimaryText>{props.subtitle || texts.coverForAll}</PrimaryText>
      <Checkbox
        input={{ value, onChange: onCheck }}
        label={texts.remindMeLater}
        labelBefore={false}
        textLeftAlign={!isWeb}
        isLoading={isLoading}
      />
      <Caption style={styles.note}>{texts.youWillBe}</Caption>
    </View>
  );
};
