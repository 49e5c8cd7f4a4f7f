import { useImperativeHandle, useRef } from 'react';
import type { ReactNode, Ref } from 'react';
import { ScrollView, View } from 'react-native';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { isNative } from '@/platform/os';
import { ErrorBoundary } from '../ErrorBoundary';
import { useBottomInset } from './bottomInset';
import { enableKeyboardScroll, useFocusOnHeading, useWheelOutside } from './browser';
import { Scrolling, useScrolling } from './scrolling';
import { useScrollPosition } from './useScrollPosition';
import { createStyles } from '../theme';

type FrameProps = {
  /** The scroll view; without `scrollable` the plain view. */
  ref?: Ref<ScrollViewInstance>;
  children?: ReactNode;
  testID?: string;
  /** White instead of cream. */
  whiteBackground?: boolean;
  /** Adds the standard side padding. */
  withPH?: boolean;
};

/** Props that apply only to scrollable pages. */
type ScrollProps = Pick<
  ScrollViewProps,
  'scrollEnabled' | 'refreshControl' | 'onScroll' | 'scrollEventThrottle' | 'keyboardDismissMode'
>;

type PageProps = FrameProps & ScrollProps & { scrollable?: boolean };

const useStyles = createStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.cream },
  fixed: { overflow: 'hidden' },
  content: { flexGrow: 1, backgroundColor: theme.cream },
  white: { backgroundColor: theme.white },
  inset: { paddingHorizontal: constants.safeArea },
}));

const SimplePage = ({ ref, children, testID, whiteBackground, withPH = true }: FrameProps) => {
  const styles = useStyles();
  const page = useRef<ScrollViewInstance>(null);
  const inset = useBottomInset();
  useImperativeHandle(ref, () => page.current!);
  useFocusOnHeading(page);
  return (
    <View
      ref={page}
      testID={testID || undefined}
      style={[
        styles.page,
        styles.fixed,
        whiteBackground && styles.white,
        withPH && styles.inset,
        inset > 0 && { paddingBottom: inset },
      ]}
    >
      <ErrorBoundary>{children}</ErrorBoundary>
    </View>
  );
};

const ScrollPage = (props: FrameProps & ScrollProps) => {
  const { ref, children, testID, whiteBackground, withPH = true } = props;
  const { scrollEnabled = true, refreshControl, onScroll, scrollEventThrottle, keyboardDismissMode } = props;
  const styles = useStyles();
  const page = useRef<ScrollViewInstance>(null);
  const inset = useBottomInset();
  const isModalVisible = useAppSelector((state) => state.app.isModalVisible);
  useImperativeHandle(ref, () => page.current!);
  useFocusOnHeading(page);
  useWheelOutside(page, !isModalVisible);
  const position = useScrollPosition(page);
  const { area, hasMoved } = useScrolling(page);
  return (
    <ScrollView
      ref={page}
      onLayout={position.onLayout}
      onContentSizeChange={(width, height) => {
        position.onContentSizeChange(width, height);
        enableKeyboardScroll(page);
      }}
      testID={testID || undefined}
      keyboardShouldPersistTaps="handled"
      // In browsers every scroll would count as a drag and blur the field.
      keyboardDismissMode={isNative ? keyboardDismissMode : undefined}
      scrollEnabled={scrollEnabled}
      refreshControl={refreshControl}
      // Without an `onScroll` prop, only the final position matters.
      scrollEventThrottle={onScroll ? scrollEventThrottle || 1 : 0}
      onScroll={(event) => {
        position.onScroll(event);
        hasMoved();
        onScroll?.(event);
      }}
      style={[styles.page, whiteBackground && styles.white]}
      contentContainerStyle={[
        styles.content,
        whiteBackground && styles.white,
        withPH && styles.inset,
        inset > 0 && { paddingBottom: inset },
      ]}
    >
      <ErrorBoundary>
        <Scrolling value={area}>{children}</Scrolling>
      </ErrorBoundary>
    </ScrollView>
  );
};

/** A screen's body: fills the space under the header, keeps clear of the phone's navigation bar and contains render errors. */
export const Page = ({ scrollable, ...props }: PageProps) =>
  scrollable ? <ScrollPage {...props} /> : <SimplePage {...props} />;
