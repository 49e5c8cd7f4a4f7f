import { get, post, postRead, qs } from '@/core/api/http';
import { path } from '@/core/navigation/match';
import type { ContentFile, MarketplaceOffer } from '@/state/marketing';

type Market = { tiles: MarketplaceOffer[]; adverts: object[] };

type MarketQuery = {
  section: 'LEASECARD' | 'MARKETPLACE';
  /** Why the renter is here. */
  userTargetingType?: string;
  selfCertifiedState: 'NONE_SELF_CERT' | 'SELF_CERT';
};

/** These requests keep the "?" even with an empty query. */
const withQuery = (query: Parameters<typeof qs>[0]) => qs(query) || '?';

export const requestMarketingPartners = ({ section, userTargetingType, selfCertifiedState }: MarketQuery) =>
  get<Market>(`/marketing-partners/market-place${withQuery({ section, userTargetingType, selfCertifiedState })}`);

export type MarketCategory = { id: string; name: string; selected: ContentFile; unselected: ContentFile };

export const getMarketingCategories = () =>
  get<{ categories: MarketCategory[] }>('/marketing-partners/market-place-categories');
/** Takes the query as it is sent: "?category[]=" and the category's id. */
export const requestMarketingPartnersByCategories = (query: string) =>
  get<Market>(`/marketing-partners/market-place${query}`);
/** An offer's page content, rendered by the marketplace. */
export const getDynamicProductPage = <OfferPage extends object>({ offerIdentifier }: { offerIdentifier: string }) =>
  get<OfferPage>(path('/marketing-partners/market-place-product-page/:offerIdentifier', { offerIdentifier }));
export const getMarketingPartnersHomeTilesStates = () => get<unknown>('/marketing-partners/home-tiles-states');

export type SearchEntry = { search: string };
export const updateLogSearchText = (entry: SearchEntry) => postRead('/marketing-partners/log-search', entry);

export type OfferAction = { offerKey: string; actionType: 'OFFER_ACTIONED' };
export const offerAction = ({ offerKey, actionType }: OfferAction) =>
  postRead('/marketing-partners/offer-action', { offerKey, actionType });

/** An offer for those who move. */
export type MoverOffer = {
  id: string;
  title: string;
  text_body: string;
  icon: { id: string };
  categoryIds: string[];
  redirection_url: string;
  promo_id: string;
  product_id: string;
  priority: number;
};

export const getForbidProductOffers = () =>
  get<{ forbidProductOffers: boolean }>('/marketing-partners/forbid-product-offers');
export const getOffersList = () => get<MoverOffer[]>('/marketing-partners/renter/offers-for-movers');

/** An advert of the carousel. */
export type AdProduct = {
  id: string;
  /** Lower comes first. */
  priority: number;
  text_header: string;
  text_body: string;
  tag_title?: string | null;
  background_color: string;
  logo: ContentFile;
  illustration?: ContentFile | null;
  redirection_url: string;
  product_id: string;
  promo_id: string;
};

type Place = { place: 'homeplace'; name: 'Default' } | { place: 'marketplace'; id: string };

export const getAdProducts = (query: Place | Record<string, never>) =>
  get<AdProduct[]>(`/marketing-partners/renter/ad-carousel${withQuery(query)}`);

/** What a success page offers. */
export type SuccessScreenAd = {
  id: string;
  header: string;
  title: string;
  subtitle: string;
  product_id: string;
  product?: { name: string } | null;
  promo_id: string;
  customer_io?: string | null;
  firebase_event?: string | null;
  product_reminder_offer?: string | null;
};

export const getSuccessScreenAds = (query: { section: string }) =>
  get<SuccessScreenAd[]>(`/marketing-partners/leasecard/ad-customization${withQuery(query)}`);

export type ProductReminder = { product: string; opted: boolean };
export const postProductReminderStatus = (choice: ProductReminder) =>
  post('/marketing-partners/product-reminder', choice);

export const getHelpSettings = () => get<{ name: string; value: string }[]>('/marketing-partners/renter/settings');
