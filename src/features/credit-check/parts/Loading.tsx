import { StyleSheet, View } from 'react-native';
import { LiveRegion } from '@/ui/LiveRegion';
import { P } from '@/ui/Text';
import { Loader } from '@/ui/loading/Loader';
import { Page } from '@/ui/page/Page';
import { ExperianLogo, ResultTitle } from './PageContainer';

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  foot: { paddingVertical: 40 },
});

/** The wait for the agency. */
export const Loading = ({ title, description }: { title: string; description: string }) => (
  <Page scrollable whiteBackground>
    <LiveRegion style={styles.middle}>
      <Loader size={72} />
      <ResultTitle>{title}</ResultTitle>
      <P align="center">{description}</P>
    </LiveRegion>
    <View style={styles.foot}>
      <ExperianLogo />
    </View>
  </Page>
);
