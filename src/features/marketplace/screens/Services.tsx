/*
 * Lays out the marketplace tab: a search field that stays in place above a scrolling page with the
 * categories, an invite card, adverts and offer cards. `useOffers` supplies the search text, the
 * chosen category and the offers, and the parts change them through its callbacks. The screen's
 * own state is one refresh flag, which drives the pull-down spinner and also unmounts the adverts
 * while it is set.
 */
import { useState } from 'react';
import { RefreshControl, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { InviteCard } from '@/features/deposit-free/shared/InviteCard';
import { isNative } from '@/platform/os';
import { fetchTenancyAgreementWithQuote } from '@/state/shared/deposit/actions';
import { formatCategoryName } from '@/state/shared/marketplace/offers';
import { useIsGuarantor } from '@/state/shared/statuses/useIsGuarantor';
import { SearchField } from '@/ui/forms/SearchField';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Page } from '@/ui/page/Page';
import { createStyles } from '@/ui/theme';
import { AdsCarousel, LoadingAds } from '../parts/AdsCarousel';
import { CardListV2 } from '../parts/CardListV2';
import { ServicesCategoryBar } from '../parts/ServicesCategoryBar';
import { SuggestionBox } from '../parts/SuggestionBox';
import { useOffers } from '../parts/useOffers';
import { isAll } from '../rules';
import { services as texts } from '../tabTexts';

const useStyles = createStyles((theme) => ({
  search: { paddingVertical: 12, paddingHorizontal: constants.safeArea, backgroundColor: theme.cream },
  content: { flexGrow: 1, gap: 16, paddingTop: 4, paddingBottom: 24 },
}));

/** The marketplace tab. */
export default function Services() {
  const styles = useStyles();
  const { categories, isLoadingCategories, category, select, searchText, search, offers, load, reload } = useOffers();
  const isDizUser = useAppSelector((state) => state.home.isDizLinked);
  const isGuarantor = useIsGuarantor();
  // Falls back to `offers_all` when the formatted name is null or undefined, so the adverts and
  // the cards get the same usable location before a category is known.
  const location = `offers_${formatCategoryName(category?.name) ?? 'all'}`;
  // An `isDizLinked` that is still undefined counts as "may have adverts" here. `isWaitingForAds`
  // then shows the placeholder until the answer is known.
  const hasAds = !isDizUser && !isGuarantor;
  const quote = useLoad(fetchTenancyAgreementWithQuote);
  // Any search text hides the card, even a single space, and so does a category other than the one
  // for all offers.
  const hasInviteCard = searchText === '' && (!category || isAll(category));

  const [isRefreshing, setRefreshing] = useState(false);
  // The carousel loads its adverts again when it comes back.
  const isWaitingForAds = isLoadingCategories || isRefreshing || isDizUser === undefined;
  const refresh = async () => {
    // A pull during a running load is ignored, so the offers are not requested twice at once.
    if (load.isLoading) return;
    setRefreshing(true);
    // Both reloads start together, and the spinner and the advert placeholder stay until the
    // slower one has finished.
    await Promise.all([reload(), quote.onRetry()]);
    setRefreshing(false);
  };

  return (
    <>
      <View style={styles.search}>
        <SearchField value={searchText} onChange={search} placeholder={texts.searchOurOffers} />
      </View>
      <Page
        scrollable
        keyboardDismissMode="on-drag"
        refreshControl={
          isNative ? <RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} /> : undefined
        }
      >
        <View style={styles.content}>
          <ServicesCategoryBar categories={categories} selectedCategory={category} onCategorySelect={select} />
          {hasInviteCard && <InviteCard />}
          {hasAds && isWaitingForAds && <LoadingAds />}
          {hasAds && !isWaitingForAds && category && (
            <AdsCarousel key={category.id} categoryId={category.id} location={location} />
          )}
          <Loadable {...load} waiting={<Skeleton shape="cards" count={3} />}>
            <CardListV2 cards={offers} location={location} isFresh={load.isFresh} />
            <SuggestionBox />
          </Loadable>
        </View>
      </Page>
    </>
  );
}
