/*
 * Shows one checklist offer in full, with a button to mark it complete and a banner that opens the
 * partner's link. The view is logged when the page mounts, and a tap on the banner carries the
 * same instance_id, which ties the two events together. Completion is not kept here:
 * CompleteButton reads it from selectedOffers in the store and posts the opposite, so it shows
 * whatever the store holds.
 */
import { View } from 'react-native';
import { directusAssetsUrl } from '@/core/links';
import { push } from '@/core/navigation/actions';
import { openGenericURL } from '@/core/navigation/openUrl';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { useOnMount } from '@/core/useOnMount';
import type { ChecklistOffer } from '@/state/movingInCheckList';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { P, PrimaryText, UppercaseTitle } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { StepHeaderProps } from '@/ui/headers/StepHeader';
import { List } from '@/ui/lists/List';
import { BannerImage } from '@/ui/offers/BannerImage';
import { useInstanceId } from '@/ui/offers/impressions';
import { StepPage } from '@/ui/page/StepPage';
import { createStyles } from '@/ui/theme';
import { postSelectedOffers } from '../actions';
import { logOfferEvent, sectionTitleOf } from '../sections';
import { texts } from '../texts';

/**
 * Every field of the offer may be absent, so whatever the page shows needs a fallback or a check.
 * offerKey is passed separately, since offer.offer_key may be missing too.
 */
type Props = { offerKey: string; offer: Partial<ChecklistOffer>; header: StepHeaderProps; onBack: () => unknown };

/**
 * The banner's negative side margins offset a padding of constants.safeArea, so the picture can
 * run wider than the text.
 */
const useStyles = createStyles((theme) => ({
  preTitle: { marginBottom: 8, color: theme.primaryText },
  body: { gap: 12, paddingVertical: 24 },
  banner: { marginHorizontal: -constants.safeArea, marginBottom: 30, backgroundColor: theme.cream },
  buttons: { flex: 1 },
}));

/**
 * A link is kept only with both its words and its target. For example, { text: 'Call', linkText:
 * 'here' } becomes plain 'Call', so the list never gets half a link.
 */
const toListItem = (bullet: NonNullable<ChecklistOffer['bullets']>[number]) => {
  if (typeof bullet === 'string') return bullet;
  const { text, linkText, link } = bullet;
  return linkText && link ? { text, linkText, link } : text;
};

/**
 * One view sends two events: entityLoad for the checklist item and adVend for the partner's
 * advert. Only the second has instance_id, which the later adTap repeats. Neither is awaited, so
 * the page does not wait for analytics.
 */
const logView = (offer: Props['offer'], instance_id: string) => {
  const ids = { content_id: offer.offer_key, product_id: offer.product?.name, promo_id: offer.promo_id };
  void Analytics.logEvent('entityLoad', { ...ids, type: 'checklist_item' });
  void Analytics.logEvent('adVend', {
    ...ids,
    instance_id,
    location: 'moving_check_list_details',
    slot: 'checklist_item_moreinfo_banner',
    target_url: offer.offer_link,
    type: 'checklist_partner',
    visible: 1,
  });
};

const CompleteButton = ({ offerKey, offer }: Props) => {
  const dispatch = useAppDispatch();
  // Membership of the key in the store's list is the whole test, so a tick made on the checklist
  // shows here as well.
  const isComplete = useAppSelector((state) => state.movingInCheckList.selectedOffers.includes(offerKey));
  const toggle = () => {
    // isComplete still holds the state before the press, so the offer's own event goes out on
    // completing and not on undoing.
    if (!isComplete) logOfferEvent(offer.marked_as_completed_firebase_event);
    // Posts the wanted state rather than a command to toggle: while isComplete is false, it sends
    // isSelected as true.
    return dispatch(postSelectedOffers({ offerKey, isSelected: !isComplete }));
  };
  return (
    <Button
      type={isComplete ? 'successPrimary' : 'uncheckedSecondary'}
      text={isComplete ? CTA.complete : texts.markAsComplete}
      icon="tick"
      iconSize={22}
      iconAfterText
      onPress={toggle}
    />
  );
};

/** A loaded offer's page. */
export const OfferPage = (props: Props) => {
  const { offer, header, onBack } = props;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const instance_id = useInstanceId();
  useOnMount(() => logView(offer, instance_id));

  const openOffer = () => {
    // The callback lets openGenericURL push a route in the app's own navigation.
    void openGenericURL(offer.offer_link, (to) => dispatch(push(to)));
    void Analytics.logEvent('adTap', { instance_id });
  };
  return (
    <StepPage
      whiteBackground
      withPaddingBottom={false}
      header={header}
      pageContent={{
        preTitle: <UppercaseTitle style={styles.preTitle}>{sectionTitleOf(offer.priority)}</UppercaseTitle>,
        title: offer.title ?? '',
        text: offer.subtitle,
        darkText: true,
      }}
      pageFooter={
        <View style={styles.buttons}>
          <CompleteButton {...props} />
          <Button type="tertiary" text={texts.backToChecklist} onPress={onBack} />
        </View>
      }
    >
      <View style={styles.body}>
        {offer.bullet_title ? (
          <Heading level={2} as={PrimaryText} bold black>
            {offer.bullet_title}
          </Heading>
        ) : null}
        <List items={offer.bullets?.map(toListItem)} mt={0} />
        {offer.footer ? <P small>{offer.footer}</P> : null}
      </View>
      {offer.image?.id ? (
        <Touchable label={texts.seeOffer} onPress={openOffer} style={styles.banner}>
          <BannerImage uri={`${directusAssetsUrl}/${offer.image.id}`} height={170} />
        </Touchable>
      ) : null}
    </StepPage>
  );
};
