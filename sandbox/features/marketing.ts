import type { PopupAction } from '@/features/home/api';
import type { Suggestion } from '@/features/marketplace/api';
import type { OfferAction, ProductReminder, SearchEntry } from '@/state/shared/marketplace/api';
import type { OfferSelection } from '@/state/shared/moving/api';
import type { Call, Routes, Settings, Stage } from '../api.ts';
import { externalUrl, Refusal } from '../api.ts';
import {
  advertOf,
  builtInTiles,
  categories,
  checklistOfferOf,
  moverOfferOf,
  offerPageOf,
  offers,
  tileOf,
  unlistedOffers,
} from '../offers.ts';
import type { Page, Pages } from '../page.ts';
import { html, page } from '../page.ts';

type Marketing = {
  selected: string[];
  popupActions: Record<string, 'CLOSED' | 'CTA_CLICKED'>;
  reminders: string[];
  actioned: string[];
  searches: string[];
  suggestions: string[];
};

export const start = (): Marketing => ({
  selected: [],
  popupActions: {},
  reminders: [],
  actioned: [],
  searches: [],
  suggestions: [],
});

export const finished: Stage = ({ marketing }) => {
  // The second offer has been withdrawn since it was ticked.
  marketing.selected = ['fernhill-energy', 'keysafe-locks'];
};

const offerOf = (key: string) => {
  const offer = [...offers, ...unlistedOffers].find((one) => one.key === key);
  if (!offer) throw new Refusal(404, 'This offer has ended.');
  return offer;
};

const inCategory = <Item extends { category: string }>(items: Item[], id = 'all') =>
  items.filter(({ category }) => id === 'all' || category.toLowerCase() === id);

const checklist = offers.filter((offer) => offer.checklist);
const adverts = offers.filter((offer) => offer.advert);

/** What a success page of the Leasecard offers, by its section. */
const remindersOf: Record<string, { offer: string; header: string; title: string; subtitle: string }> = {
  credit_check: {
    offer: 'pennywise-savings',
    header: 'While you are here',
    title: 'Put your deposit aside',
    subtitle: 'Pennywise saves your spare change until you need it.',
  },
  DOVREL_GROW: {
    offer: 'pennywise-savings',
    header: 'In the meantime',
    title: 'Build up some savings',
    subtitle: 'Savings reassure a landlord, and Pennywise makes them from your spare change.',
  },
  savings: {
    offer: 'nestwell-contents',
    header: 'Good to have',
    title: 'Insure what you own',
    subtitle: 'Contents cover from £5 a month, even in a shared house.',
  },
};

const popup = {
  template_key: 'moving-soon',
  header: 'Your Leasecard is ready',
  title: 'Get your new home ready too',
  subtitle: 'Broadband, energy and insurance in one list.',
  cta: 'Show me',
  illustration: { id: 'picture-tandem-removals.svg', type: 'image/svg+xml' },
  redirect_url: '/home/services',
  promo_id: 'moving-soon-2026',
  product: { name: 'moving-checklist' },
};

export const routes: Routes = {
  'GET /marketing-partners/renter/offers/selected': ({ me }) => me.marketing.selected.map((offerKey) => ({ offerKey })),
  'POST /marketing-partners/renter/offers/selected': ({ me, body }: Call<OfferSelection>) => {
    const others = me.marketing.selected.filter((key) => key !== body.offerKey);
    me.marketing.selected = body.isSelected ? [...others, body.offerKey] : others;
  },
  'GET /marketing-partners/offers': () => checklist.map(checklistOfferOf),
  'GET /marketing-partners/offers/:id': ({ id }) => checklistOfferOf(offerOf(id), checklist.indexOf(offerOf(id))),
  'POST /marketing-partners/offer-action': ({ me, body }: Call<OfferAction>) =>
    void me.marketing.actioned.push(body.offerKey),

  'GET /marketing-partners/market-place': ({ query }) => {
    const category = query['category[]'];
    const others = query.section === 'LEASECARD' ? [] : inCategory(builtInTiles, category);
    return { tiles: [...inCategory(offers, category).map(tileOf), ...others], adverts: [] };
  },
  'GET /marketing-partners/market-place-categories': () => ({
    categories: categories.map(({ id, name }) => ({
      id,
      name,
      selected: { id: `category-${id}-selected.svg`, type: 'image/svg+xml' },
      unselected: { id: `category-${id}.svg`, type: 'image/svg+xml' },
    })),
  }),
  'GET /marketing-partners/market-place-product-page/:id': ({ id, headers }) =>
    offerPageOf(offerOf(id), externalUrl(headers, `/sandbox/partner/${id}`)),
  'POST /marketing-partners/log-search': ({ me, body }: Call<SearchEntry>) =>
    void me.marketing.searches.push(body.search),
  'POST /marketing-partners/suggestions': ({ me, body }: Call<Suggestion>) =>
    void me.marketing.suggestions.push(body.suggestion),

  'GET /marketing-partners/forbid-product-offers': () => ({ forbidProductOffers: false }),
  'GET /marketing-partners/renter/offers-for-movers': () => checklist.slice(0, 4).map(moverOfferOf),
  'GET /marketing-partners/renter/ad-carousel': ({ query }) => inCategory(adverts, query.id).map(advertOf),
  'GET /marketing-partners/renter/settings': () => [{ name: 'renter_app_help_show_chat', value: 'true' }],
  'GET /marketing-partners/leasecard/ad-customization': ({ query }) => {
    const found = remindersOf[query.section];
    if (!found) return [];
    const { offer, ...texts } = found;
    return [
      {
        ...texts,
        id: offer,
        product_id: offer,
        product: { name: offer },
        promo_id: `${offer}-2026`,
        customer_io: `/services/common-service/${offer}`,
        firebase_event: 'successScreenAd',
        product_reminder_offer: offer,
      },
    ];
  },
  'POST /marketing-partners/product-reminder': ({ me, body }: Call<ProductReminder>) =>
    void me.marketing.reminders.push(body.product),

  'GET /user/post-lc-popup': () => ({}),
  'GET /marketing-partners/post-lc-popup': () => [popup],
  'GET /marketing-partners/smart-popup/action': ({ me, query }) => ({
    action: { action: me.marketing.popupActions[query.templateKey] },
  }),
  'PUT /marketing-partners/smart-popup/action': ({ me, body }: Call<PopupAction>) =>
    void (me.marketing.popupActions[body.templateKey] = body.action),
};

export const settings: Settings = ({ picture }) => ({
  smart_offer_banner: {
    isActive: true,
    offerIdentifier: 'nestwell-contents',
    bannerImageMobile: picture('banner-nestwell'),
    bannerImageWeb: picture('banner-nestwell-wide'),
    productId: 'nestwell-contents',
    promoId: 'nestwell-contents-2026',
  },
  rt_market_place_smart_popup: {
    isActive: true,
    bannerImageMobile: picture('header-second-nest-furniture'),
    bannerImageWeb: picture('header-second-nest-furniture'),
    heading: 'For renters who track their rent',
    offAmount: '15% off furniture',
    content: 'Second Nest rents out sofas, beds and desks by the month, and collects them for free.',
    buttonText: 'See the offer',
    path: '/services/common-service/second-nest-furniture',
  },
  is_marketing_opt_in_popup_active: true,
  are_product_reminder_active: true,
  product_reminder_offers: {},
});

const partnerSite: Page = ({ id }) => {
  const offer = offers.find(({ key }) => key === id);
  return page(
    offer?.partner ?? 'A partner of Dovrel',
    html`<p>This stands for the website of another firm. ${offer?.text} It is made up, and sells nothing.</p>
      <p class="quiet">Close this window to go back to the app.</p>`,
    true,
  );
};

export const pages: Pages = { 'GET partner': partnerSite };
