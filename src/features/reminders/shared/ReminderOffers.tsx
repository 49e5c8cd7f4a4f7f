import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { reportUnexpected } from '@/core/api/failures';
import { useLocation } from '@/core/navigation/query';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isNative } from '@/platform/os';
import { getForbidProductOffers, getSuccessScreenAds } from '@/state/shared/marketplace/api';
import type { SuccessScreenAd } from '@/state/shared/marketplace/api';
import { updateProductReminderPopupStatus } from '@/state/shared/smartPopup/actions';
import { useInstanceId } from '@/ui/offers/impressions';
import { EnablePushNotificationsDialog } from './EnablePushNotificationsDialog';
import { RemindMeLater, areRemindersOffered } from './RemindMeLater';
import type { ReminderPage } from './RemindMeLater';

const areAllowed = async (page: ReminderPage, pathname: string) => {
  const { forbidProductOffers } = await getForbidProductOffers();
  void Analytics.logEvent('forbidProductOffers', { forbidProductOffers, pathname });
  // A missing flag allows offers only after a credit check.
  return page === 'CREDIT_CHECK'
    ? forbidProductOffers !== true
    : forbidProductOffers === false || forbidProductOffers === null;
};

/** A page's offers, or none. They are optional, so failures are not shown. */
const findOffers = async (section: string, page: ReminderPage, pathname: string) => {
  const [isAllowed, ads] = await Promise.allSettled([areAllowed(page, pathname), getSuccessScreenAds({ section })]);
  const isThere = isAllowed.status === 'fulfilled' && isAllowed.value && ads.status === 'fulfilled';
  return isThere && Array.isArray(ads.value) ? ads.value : [];
};

/** How long a page waits for the offers before laying out without them. */
const OFFERS_TIMEOUT_MS = 1000;

/**
 * The reminder offers at the end of a flow. The renter's choices are sent when the page closes. Pass everything but
 * `logTap` to `ReminderOffers`, and call `logTap` when the renter continues. There are no offers without a section.
 * `isSettled` is true once they can no longer shift the layout.
 */
export const useReminderOffers = (section = '', sourcePage: ReminderPage = 'INCOME_VERIFICATION') => {
  const dispatch = useAppDispatch();
  const instanceId = useInstanceId();
  const { pathname } = useLocation();
  const [ads, setAds] = useState<SuccessScreenAd[]>([]);
  const [isSettled, setSettled] = useState(!section);
  const [chosen, setChosen] = useState<SuccessScreenAd[]>([]);
  const find = useEffectEvent((name: string) => findOffers(name, sourcePage, pathname));

  useEffect(() => {
    if (!section) return undefined;
    let isCurrent = true;
    const timer = setTimeout(() => setSettled(true), OFFERS_TIMEOUT_MS);
    void find(section).then((found) => {
      if (!isCurrent) return;
      setAds(found);
      setSettled(true);
    });
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [section]);
  const saveChosen = useEffectEvent(() => {
    for (const { product_reminder_offer: product } of chosen) {
      dispatch(updateProductReminderPopupStatus({ product: product ?? '', opted: true })).catch(reportUnexpected);
    }
  });
  useEffect(() => () => saveChosen(), []);

  const onCheck = (ad: SuccessScreenAd, isOn: boolean) => {
    if (ad.firebase_event) void Analytics.logEvent(ad.firebase_event);
    setChosen((before) => [...before.filter((other) => other !== ad), ...(isOn ? [ad] : [])]);
  };
  const logTap = () => {
    if (chosen.length) void Analytics.logEvent('adTap', { instance_id: instanceId });
  };
  return { section, sourcePage, instanceId, ads, isSettled, chosen, onCheck, logTap };
};

type Props = Omit<ReturnType<typeof useReminderOffers>, 'isSettled' | 'logTap'> & {
  /** Keeps a single card inline instead of floating. */
  border?: boolean;
};

/** The cards of `useReminderOffers`. */
export const ReminderOffers = ({ section, instanceId, ads, chosen, onCheck, sourcePage, border }: Props) => {
  const isCreditCheck = sourcePage === 'CREDIT_CHECK';
  const isOffered = useAppSelector(areRemindersOffered);
  const cards = ads.map((ad) => (
    <RemindMeLater
      key={ad.id}
      sourcePage={sourcePage}
      // Analytics names these pages without a section.
      section={isCreditCheck ? '' : section}
      instanceId={instanceId}
      productId={isCreditCheck ? ad.product_id : ad.product?.name}
      promoId={ad.promo_id}
      targetUrl={ad.customer_io ?? ''}
      header={ad.header}
      title={ad.title}
      subtitle={ad.subtitle}
      border={border || ads.length > 1}
      value={chosen.includes(ad)}
      onCheck={(isOn) => onCheck(ad, isOn)}
    />
  ));
  if (!ads.length) return null;
  return (
    <>
      {border || ads.length > 1 ? <View style={{ gap: 16, paddingVertical: 20 }}>{cards}</View> : cards}
      {isNative && isOffered && <EnablePushNotificationsDialog isForceVisible={chosen.length > 0} />}
    </>
  );
};
