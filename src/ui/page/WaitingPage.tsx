import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LiveRegion } from '../LiveRegion';
import { Loader } from '../loading/Loader';
import { Page } from './Page';

type Props = {
  loaderSize: number;
  /** What it waits for: a heading and a text. */
  children?: ReactNode;
  /** At the bottom of the page. */
  foot?: ReactNode;
};

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingVertical: 24 },
});

/** A page that only waits, without a header. */
export const WaitingPage = ({ loaderSize, children, foot }: Props) => (
  <Page scrollable whiteBackground>
    <LiveRegion style={styles.middle}>
      <Loader size={loaderSize} />
      {children}
    </LiveRegion>
    {foot}
  </Page>
);
