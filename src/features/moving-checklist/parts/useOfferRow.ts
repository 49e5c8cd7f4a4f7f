/*
 * Holds the behaviour of an offer's row: its tick, its links and the events they log. A tick sets
 * pending for instant display, posts the choice and then clears pending, so the store has the last
 * word whether the request worked or failed. Events sent through log share one instance_id, which
 * links a view with later taps on the same row; events that the offer names itself go through
 * logOfferEvent without it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { push } from '@/core/navigation/actions';
import { openGenericURL } from '@/core/navigation/openUrl';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch } from '@/core/store';
import type { ChecklistOffer } from '@/state/movingInCheckList';
import { useInstanceId } from '@/ui/offers/impressions';
import { postSelectedOffers } from '../actions';
import { logOfferEvent } from '../sections';

export type OfferProps = { offer: ChecklistOffer; isSelected: boolean; /** Its section is open. */ isOpen: boolean };

/** A row's tick and taps, with their analytics. */
export const useOfferRow = ({ offer, isSelected, isOpen }: OfferProps) => {
  const { offer_key: offerKey, CTA_button_link: ctaLink } = offer;
  const dispatch = useAppDispatch();
  const instance_id = useInstanceId();
  const log = (name: string, more?: object) => void Analytics.logEvent(name, { instance_id, ...more });
  // The tick shows at once, and falls back to the store when its request has ended.
  const [pending, setPending] = useState<boolean>();

  // Limits the impression to one per mount, even if the section is closed and opened again. As a
  // ref, it changes without a new render.
  const isLogged = useRef(false);
  // An effect event reads the current offer without making it a dependency, so the effect below
  // runs on mount and when isOpen changes, not on each new offer object.
  const logImpression = useEffectEvent(() => {
    isLogged.current = true;
    const order = offer.offer_position ?? null;
    log('vend', { content_id: offerKey, location: 'moving_checklist', order, type: 'checklist_tile' });
    // Without a CTA link the card has no partner footer, so vend is logged but adVend is not.
    if (!ctaLink) return;
    const ids = { product_id: offer.product?.name ?? '', promo_id: offer.promo_id ?? '' };
    log('adVend', {
      ...ids,
      location: offerKey,
      slot: 'checklist_item',
      target_url: ctaLink,
      type: 'checklist_partner',
    });
  });
  useEffect(() => {
    if (isOpen && !isLogged.current) logImpression();
  }, [isOpen]);

  // The logo and the offer button both come through here and log adTap; the button then adds the
  // offer's claim event.
  const follow = (link?: string | null) => {
    log('adTap');
    void openGenericURL(link, (to) => dispatch(push(to)));
  };
  return {
    isChecked: pending ?? isSelected,
    onCheck: (isChecked: boolean) => {
      // Ignores presses while a request is running, so two posts from this row cannot overtake
      // each other. A pending false counts too, hence the comparison with undefined.
      if (pending !== undefined) return;
      log('action', { action_type: isChecked ? 'checked' : 'unchecked' });
      setPending(isChecked);
      // The catch comes before finally, so a failed post is reported first, and then the tick
      // falls back to isSelected.
      void dispatch(postSelectedOffers({ offerKey, isSelected: isChecked }))
        .catch(reportUnexpected)
        .finally(() => setPending(undefined));
      logOfferEvent(offer.marked_as_completed_firebase_event, { isSelected: isChecked });
      // Sent for a tick only, while the event above goes out both ways with isSelected telling
      // them apart.
      if (isChecked) logOfferEvent(offer.completed_item_firebase_event);
    },
    onDetailsPress: () => {
      log('action', { action_type: 'navigate' });
      logOfferEvent(offer.more_info_firebase_event);
    },
    onLogoPress: () => follow(offer.offer_link),
    onOfferPress: () => {
      follow(ctaLink);
      logOfferEvent(offer.claim_offer_firebase_event);
    },
  };
};
