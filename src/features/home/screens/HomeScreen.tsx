/*
 * Renders the home tab: a tile fed with the WHY_JOINED answer above a scrolling column of cards.
 * The cards and their order depend on the passport statuses and that answer, so the cards common
 * to the orders load at once and the rest when both are settled. Loads write to the store, and
 * Cards reads it back through the selectors. It fills in from the top, holding lower cards until
 * those above have settled or three seconds have passed.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { ReactNode } from 'react';
import { RefreshControl, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { reportUnexpected } from '@/core/api/failures';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { HomeCardType } from '@/core/domain/whyJoined';
import { useOnMount } from '@/core/useOnMount';
import { isNative } from '@/platform/os';
import { requestGetPassportStatuses } from '@/state/shared/statuses/actions';
import { usePassportStatuses } from '@/state/shared/statuses/usePassportStatuses';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Loadable, Waiting } from '@/ui/loading/Loadable';
import { Page } from '@/ui/page/Page';
import { Entrance } from '@/ui/lists/Entrance';
import { createStyles } from '@/ui/theme';
import { checkOffers, loadPart } from '../actions';
import { AdCarousel } from '../parts/AdCarousel';
import { DovrelGrowTile } from '../parts/DovrelGrowTile';
import { FailedCard } from '../parts/FailedCard';
import { HWCard } from '../parts/HWCard';
import { JoinDovrelTile } from '../parts/JoinDovrelTile';
import { LCCard } from '../parts/LCCard';
import { MovingCheckCard } from '../parts/MovingCheckCard';
import { OffersCard } from '../parts/OffersCard';
import { SmartOffer } from '../parts/SmartOffer';
import { areCardsReady, cardRow, isAnswerSettled, shownCards } from '../selectors';
import { ExpirePlusCard } from '../shared/ExpirePlusCard';
import { cards as texts } from '../texts';

const useStyles = createStyles(() => ({
  screen: { flex: 1 },
  cards: { gap: 20, paddingTop: 8, paddingBottom: 30 },
}));

const cardRenderers: Record<HomeCardType, () => ReactNode> = {
  SUBS_EXPIRE: () => <ExpirePlusCard homePage />,
  LEASECARD: () => <LCCard />,
  AD_CAROUSEL: () => <AdCarousel />,
  MOVE_IN_CHECKLIST: () => <MovingCheckCard />,
  HEARTHWELL: () => <HWCard />,
  SMART_OFFER: () => <SmartOffer />,
  OFFERS: () => <OffersCard />,
  GROW_CARD: () => <DovrelGrowTile />,
};

/** The cards that state the renter's progress, which is unknown after a failed load. Others are left out then. */
const failureTitles: { readonly [Type in HomeCardType]?: string } = {
  GROW_CARD: texts.dovrelGrow.dovrelGrow,
  MOVE_IN_CHECKLIST: texts.moveInChecklistCard.movingChecklist,
};

/** Common to every card order, so they can load before the renter's is known. */
const inEveryRow: readonly HomeCardType[] = ['SUBS_EXPIRE', 'AD_CAROUSEL'];

/** Loads the cards' data whenever the screen opens, keeping the old data meanwhile. */
const useLoads = (isOrderKnown: boolean) => {
  const dispatch = useAppDispatch();
  // cardsFor returns the arrays held in orderMapper, so this reference changes only with the
  // order. A fresh array per call would keep rerunning the effect that depends on it.
  const row = useAppSelector(cardRow);
  const [isRefreshing, setRefreshing] = useState(false);
  const loadRow = (types: readonly HomeCardType[]) => {
    for (const type of types) void dispatch(loadPart(type));
  };
  const loadAnswer = () => dispatch(loadPart('WHY_JOINED'));
  // Leaves out what the mount already requested: LEASECARD AD_CAROUSEL SUBS_EXPIRE HEARTHWELL
  // OFFERS becomes LEASECARD, HEARTHWELL and OFFERS. As an effect event it needn't be a
  // dependency, though it is recreated on each render.
  const loadOthers = useEffectEvent(() => loadRow(row.filter((type) => !inEveryRow.includes(type))));

  useOnMount(() => {
    void loadAnswer();
    loadRow(inEveryRow);
  });
  useEffect(() => {
    if (isOrderKnown) dispatch(checkOffers()).catch(reportUnexpected);
  }, [dispatch, isOrderKnown]);
  useEffect(() => {
    if (isOrderKnown) loadOthers();
  }, [isOrderKnown, row]);

  // The spinner follows the statuses request alone; the card loads aren't awaited.
  const refresh = async () => {
    setRefreshing(true);
    void loadAnswer();
    // Until the order is known, row may be just the fallback, so the other cards are left to the
    // effect above.
    loadRow(isOrderKnown ? row : inEveryRow);
    await dispatch(requestGetPassportStatuses());
    setRefreshing(false);
  };
  return { isRefreshing, refresh, loadAnswer };
};

/** How long cards wait for one above them. */
const CARDS_TIMEOUT_MS = 3000;

const Cards = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const parts = useAppSelector((state) => state.home.parts);
  const [hasTimedOut, setTimedOut] = useState(false);
  // shownCards builds a new array on each call; shallowEqual keeps unrelated store changes from
  // rendering the cards again.
  const cards = useAppSelector((state) => shownCards(state, hasTimedOut), shallowEqual);
  // Stays true after the timeout while a card is unsettled, so the placeholder remains below those
  // already shown.
  const isWaiting = !useAppSelector(areCardsReady);
  // One countdown per mount. The flag never goes back to false, so cards below a later load aren't
  // held back again.
  useEffect(() => {
    const timer = setTimeout(() => setTimedOut(true), CARDS_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View testID="home-cards" style={styles.cards}>
      {cards.map((type, index) => (
        <Entrance key={type} order={index}>
          {failureTitles[type] && parts[type] ? (
            <FailedCard title={failureTitles[type]} error={parts[type]} onRetry={() => dispatch(loadPart(type))} />
          ) : (
            cardRenderers[type]()
          )}
        </Entrance>
      ))}
      {isWaiting && (
        <Waiting>
          <Skeleton shape="cards" count={2} />
        </Waiting>
      )}
    </View>
  );
};

/** The home tab. */
export default function HomeScreen() {
  const styles = useStyles();
  const record = usePassportStatuses();
  const whyJoined = useAppSelector((state) => state.home.whyJoined);
  // Both are needed, as the order takes the guarantor flag from the statuses and the answer from
  // its own request. A failed answer counts as settled and gives the order for none.
  const isOrderKnown = useAppSelector(isAnswerSettled) && record.isKnown;
  const { isRefreshing, refresh, loadAnswer } = useLoads(isOrderKnown);
  const pull = () => {
    void Analytics.logEvent('lcDataRefreshTriggerManual');
    void refresh();
  };
  // Known statuses keep isLoading true and blank the error, so an unsettled answer counts as
  // loading, not as a failure. If whyJoined is still null once the order is known, its request has
  // failed, which is what hasFailed tests.
  return (
    <View style={styles.screen}>
      <JoinDovrelTile
        answer={whyJoined?.answer}
        isLoading={whyJoined === null}
        hasFailed={whyJoined === null && isOrderKnown}
        onRetry={loadAnswer}
      />
      <Page
        scrollable
        refreshControl={isNative ? <RefreshControl refreshing={isRefreshing} onRefresh={pull} /> : undefined}
      >
        <Loadable
          isLoading={record.isLoading || record.isKnown}
          error={record.isKnown ? '' : record.error}
          onRetry={refresh}
          isKnown={isOrderKnown}
          waiting={<Skeleton shape="cards" />}
        >
          <Cards />
        </Loadable>
      </Page>
    </View>
  );
}
