/*
 * Shows a centred picture, title and text for the current route, looked up by the route's path.
 */
import { Image, View } from 'react-native';
import house from '@/assets/pictures/small/house.png';
import { Heading } from '@/ui/Heading';
import { useMatch } from '@/ui/Routes';
import { Page } from '@/ui/page/Page';
import { P } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { comingTabs } from '../texts';

const useStyles = createStyles(() => ({
  middle: { alignItems: 'center', gap: 16, marginVertical: 'auto', paddingVertical: 32 },
  picture: { width: 160, height: 160 },
  text: { maxWidth: 340 },
}));

/**
 * Keyed by path like comingTabs; a new placeholder tab needs an entry in both.
 */
const pictures = { '/home/dovrel-grow': house };

/** The placeholder for a tab whose feature isn't built yet. */
export default function ComingTab() {
  const styles = useStyles();
  // The cast only satisfies the type check: on a path without an entry in comingTabs, the
  // destructuring below throws.
  const path = useMatch().path as keyof typeof comingTabs;
  const { title, text } = comingTabs[path];
  return (
    <Page scrollable>
      <View style={styles.middle}>
        <Image source={pictures[path]} resizeMode="contain" alt="" style={styles.picture} />
        <Heading level={2} align="center" bold>
          {title}
        </Heading>
        <P align="center" style={styles.text}>
          {text}
        </P>
      </View>
    </Page>
  );
}
