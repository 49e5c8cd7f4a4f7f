import { GROW_TAB } from '@/core/navigation/tabPaths';
import { useAppSelector } from '@/core/store';
import { HomeCard, useCardEvents } from './HomeCard';

const params = { fullName: 'homeCardHwDefault', panelName: 'homeCardHw', state: 'Default' };

/** Promotes the credit builder, with texts from remote config. */
export const HWCard = () => {
  const content = useAppSelector((state) => state.dovrelGrow.firebaseHomeDGData?.dovrelGrowMoving);
  const logTap = useCardEvents(params);
  // An empty box would only look broken.
  if (!content?.title) return null;
  const { image, onPress: href = GROW_TAB, ...texts } = content;
  return <HomeCard {...texts} image={image ? { uri: image } : undefined} href={href} onPress={logTap} />;
};
