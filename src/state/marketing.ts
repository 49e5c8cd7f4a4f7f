import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addLoadingCases, withError } from './helpers/requestCases';
import type { AdProduct, MarketCategory } from './shared/marketplace/api';

/** A file of the content store; `type` is its media type. */
export type ContentFile = { id: string; type: string };

/** An offer in the marketplace. */
export type MarketplaceOffer = {
  title: string;
  description: string;
  /** Where an offer without a page of its own leads: inside the app or outside. */
  redirection?: string;
  price?: string;
  type?: 'HTML' | 'NON-HTML';
  jsonbody?: { contents?: { id: string } };
  product_page?: { offer_identifier: string; promo_id?: string; product?: { name: string } } | null;
  credit_rate?: number | string | null;
  credit_label?: string | null;
  logo_file?: ContentFile | null;
  trust_pilot_image?: ContentFile | null;
};

type Marketplace = { tiles: MarketplaceOffer[]; adverts: object[] };

export const marketingPartners = remoteActions<Marketplace, { error: string }>('MARKETING_PARTNERS/FETCH', withError);
export const marketingPartnersByCategory = remoteActions<Marketplace, { error: string }>(
  'MARKETING_PARTNERS_BY_CATEGORY/FETCH',
  withError,
);
export const marketCategories = remoteActions<{ categories: MarketCategory[] }>('MARKETING_PARTNERS/CATEGORIES');
export const categoryAdverts = remoteActions<AdProduct[]>('MARKETING_PARTNERS/CATEGORY_ADVERTS');
export const searchPartners = createAction<string>('MARKETING_PARTNERS/SEARCH_TEXT_MARKETPLACE');

type State = {
  partners: MarketplaceOffer[];
  searchText: string;
  /** The offers of the selected category. Kept apart from `partners`, because the two loads can overlap. */
  filteredPartners: MarketplaceOffer[];
  categories: MarketCategory[];
  /** The carousel of the selected category. */
  categoryAdverts: AdProduct[];
  isLoading: boolean;
  adverts: object[];
};

const initialState: State = {
  partners: [],
  searchText: '',
  filteredPartners: [],
  categories: [],
  categoryAdverts: [],
  isLoading: false,
  adverts: [],
};

export const marketing = createReducer(initialState, (on) => {
  addLoadingCases(on, marketingPartners, {
    success: ({ tiles, adverts }) => ({ partners: tiles, adverts }),
  });
  addLoadingCases(on, marketingPartnersByCategory, {
    success: ({ tiles, adverts }) => ({ filteredPartners: tiles, adverts }),
  });
  on.addCase(marketCategories.success, (state, { payload }) => ({ ...state, categories: payload.categories }));
  on.addCase(categoryAdverts.success, (state, { payload }) => ({ ...state, categoryAdverts: payload }));
  on.addCase(searchPartners, (state, { payload }) => ({ ...state, searchText: payload }));
});
