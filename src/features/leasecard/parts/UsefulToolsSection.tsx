import { useEffect } from 'react';
import { View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAsync } from '@/core/api/useAsync';
import { requestMarketingPartners } from '@/state/shared/marketplace/api';
import { getWhyChooseDovrel } from '@/state/shared/moving/api';
import { Heading } from '@/ui/Heading';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Waiting } from '@/ui/loading/Loadable';
import { Entrance } from '@/ui/lists/Entrance';
import { createStyles } from '@/ui/theme';
import { ServiceCard } from '../shared/ServiceCard';
import { usefulTools } from '../texts';

const loadFor = (selfCertifiedState: 'NONE_SELF_CERT' | 'SELF_CERT') => async () => {
  const { answer } = await getWhyChooseDovrel();
  const userTargetingType = answer || undefined;
  const { tiles } = await requestMarketingPartners({ section: 'LEASECARD', userTargetingType, selfCertifiedState });
  return tiles ?? [];
};
const loadForProven = loadFor('NONE_SELF_CERT');
const loadForSelfCertified = loadFor('SELF_CERT');

const useStyles = createStyles((theme) => ({
  section: { gap: 16, paddingTop: 32, paddingHorizontal: theme.constants.safeArea },
  title: { fontSize: 22, lineHeight: 28 },
}));

/** Partners' offers below the Leasecard. Renders nothing without any. */
export const UsefulToolsSection = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const isSelfCertified = useAppSelector((state) => state.auth.user.selfCertified === true);
  // Product pages read this.
  const isLinkedWithDIZ = useAppSelector((state) => state.home.isDizLinked);
  const { isLoading, value: tiles = [] } = useAsync(isSelfCertified ? loadForSelfCertified : loadForProven);

  const count = tiles.length;
  useEffect(() => {
    if (count) void Analytics.logEvent('entityLoad', { content_id: 'useful_tools', type: 'tile_list' });
  }, [count]);

  if (!isLoading && !count) return null;
  return (
    <View style={styles.section}>
      {count > 0 && (
        <Heading level={2} bold style={styles.title}>
          {usefulTools.title}
        </Heading>
      )}
      {isLoading && (
        <Waiting>
          <Skeleton shape="cards" count={2} />
        </Waiting>
      )}
      {tiles.map((card, index) => (
        <Entrance key={card.title} order={index}>
          <ServiceCard card={card} location="leasecard" goTo={(path) => dispatch(push(path, { isLinkedWithDIZ }))} />
        </Entrance>
      ))}
    </View>
  );
};
