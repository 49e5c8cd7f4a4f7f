/*
 * Loads the checklist's tasks and shows them by section under a header with the progress. The
 * offers and the selection are read from the store, so a saved tick updates the counts without
 * another load here. SuccessDialog is mounted while everything is done and removed when a task is
 * unticked, so a new completion mounts it afresh.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/api/useLoad';
import { Analytics } from '@/core/services/analytics';
import { useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { useOnMount } from '@/core/useOnMount';
import { P } from '@/ui/Text';
import { Loadable } from '@/ui/loading/Loadable';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Page } from '@/ui/page/Page';
import { loadTasks } from '../actions';
import { CheckListHeader } from '../parts/CheckListHeader';
import { OfferSection } from '../parts/OfferSection';
import { SuccessDialog } from '../parts/SuccessDialog';
import { SECTIONS } from '../sections';
import { texts } from '../texts';

const styles = StyleSheet.create({
  sections: { paddingTop: 8, paddingBottom: 32 },
  inset: { padding: constants.safeArea },
});

export default function CheckListScreen() {
  useOnMount(() => void Analytics.logEvent('entityLoad', { content_id: 'moving_checklist', type: 'checklist' }));
  const page = useLoad(loadTasks);
  const { allOffersKeys, selectedOffers, areOffersKnown } = useAppSelector((state) => state.movingInCheckList);
  // A first visit waits for both loads. Later ones, as on the way back from an offer, show the list while it reloads.
  const [wasLoaded] = useState(areOffersKnown);
  // An error hides the list even on a later visit. wasLoaded keeps its value from the first
  // render: reading areOffersKnown live could show the list while the first load is still running,
  // and the sections would settle too early on whether they start open.
  const isKnown = !page.error && (wasLoaded || !page.isLoading);
  const total = allOffersKeys.length;
  // Counts over allOffersKeys, so a selected key that is not on the list adds nothing. With 5 keys
  // on the list and 6 selected, of which 4 match, done is 4.
  const done = allOffersKeys.filter((key) => selectedOffers.includes(key)).length;
  return (
    <Page scrollable withPH={false}>
      <CheckListHeader progress={isKnown ? { done, total } : undefined} />
      <Loadable {...page} isKnown={isKnown} waiting={<Skeleton shape="cards" style={styles.inset} />}>
        <View style={styles.sections}>
          {SECTIONS.map((section) => (
            <OfferSection key={section.priority} {...section} />
          ))}
          {total === 0 && <P style={styles.inset}>{texts.empty}</P>}
        </View>
        {total > 0 && done === total && <SuccessDialog />}
      </Loadable>
    </Page>
  );
}
