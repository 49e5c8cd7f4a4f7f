import { makeQuery } from '@/core/navigation/query';
import type { MarketplaceOffer } from '@/state/marketing';
import type { MarketCategory } from '@/state/shared/marketplace/api';
import { formatCategoryName } from '@/state/shared/marketplace/offers';

const MIN_SEARCH_LENGTH = 3;

export const isSearch = (text: string) => text.length >= MIN_SEARCH_LENGTH;

/** The offers whose title or description contains the text; all of them while it is too short. */
export const filterPartners = (offers: MarketplaceOffer[], text: string) => {
  if (!isSearch(text)) return offers;
  const matches = (field: string) => field.toLowerCase().includes(text.toLowerCase());
  return offers.filter(({ title, description }) => matches(title) || matches(description));
};

export const isAll = ({ name }: Pick<MarketCategory, 'name'>) => name === 'All';

export const categoryPath = (category: Pick<MarketCategory, 'name'>) =>
  `/home/services${makeQuery({ category: isAll(category) ? undefined : formatCategoryName(category.name) })}`;
