import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { history } from '@/core/navigation/history';
import { useQuery } from '@/core/navigation/query';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { searchPartners } from '@/state/marketing';
import { useTabLoad } from '@/state/shared/home/useTabLoad';
import type { MarketCategory } from '@/state/shared/marketplace/api';
import { formatCategoryName } from '@/state/shared/marketplace/offers';
import { loadCategories, requestPartners, requestPartnersByCategory, typeSearch } from '../actions';
import { categoryPath, filterPartners, isAll } from '../rules';

/** The tab's categories, search and offers. The URL holds the selected category, by name or by id. */
export const useOffers = () => {
  const dispatch = useAppDispatch();
  const { categories, partners, filteredPartners, searchText } = useAppSelector((state) => state.marketing);
  const categoryList = useTabLoad('categories', useLoad(loadCategories));
  const { category: name, categoryId } = useQuery();
  const selected = categories.find(
    (category) => category.id === categoryId || formatCategoryName(category.name) === name,
  );
  const allOffers = useTabLoad('offers', useLoad(requestPartners));
  const categoryOffers = useTabLoad('categoryOffers', useLoad(requestPartnersByCategory, selected?.id), selected?.id);

  // A search covers all offers, and they stay on show after it until another category is chosen.
  const [searchedIn, setSearchedIn] = useState<string>();
  const isCategoryShown = selected !== undefined && searchText === '' && searchedIn !== selected.id;
  const load = isCategoryShown ? categoryOffers : allOffers;

  const search = (text: string) => {
    setSearchedIn(selected?.id);
    dispatch(typeSearch(text));
  };
  const clearSearch = () => {
    setSearchedIn(undefined);
    dispatch(searchPartners(''));
  };
  const select = (category: MarketCategory) => {
    clearSearch();
    void Analytics.logEvent('navOffersTap', {
      type: 'header_nav',
      target: category.id,
      name: formatCategoryName(category.name),
    });
    history.push(categoryPath(category));
    if (isAll(category)) void allOffers.onRetry();
  };
  const reload = () => {
    clearSearch();
    return Promise.all([categoryList.onRetry(), allOffers.onRetry(), categoryOffers.onRetry()]);
  };

  return {
    categories,
    isLoadingCategories: categoryList.isLoading,
    selected,
    /** The marked chip. */
    category: selected ?? categories.find(isAll),
    select,
    searchText,
    search,
    offers: isCategoryShown ? filteredPartners : filterPartners(partners, searchText),
    // The tiles wait for the categories, whose name is part of their impressions.
    load: {
      ...load,
      isLoading: load.isLoading || categoryList.isLoading,
      onRetry: categoryList.error ? reload : load.onRetry,
    },
    reload,
  };
};
