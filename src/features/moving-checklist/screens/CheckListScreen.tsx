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
  const { allOffersKeys, selectedOffers } = useAppSelector((state) => state.movingInCheckList);
  const total = allOffersKeys.length;
  const done = allOffersKeys.filter((key) => selectedOffers.includes(key)).length;
  return (
    <Page scrollable withPH={false}>
      <CheckListHeader progress={page.isLoading || page.error ? undefined : { done, total }} />
      <Loadable {...page} waiting={<Skeleton shape="cards" style={styles.inset} />}>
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
