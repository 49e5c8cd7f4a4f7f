import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { useTheme } from '@/ui/theme';

const PAGE_TIME = 7000;

type Props = {
  viewIndex: number;
  selectedIndex: number;
  isAnimationActive: boolean;
  onSlideComplete: (viewIndex: number) => void;
  /** Whether the page behind the bar is light. */
  isLight?: boolean;
};

const styles = StyleSheet.create({ bar: { flex: 1, marginHorizontal: 1 } });

/** Mounted while its page is shown, so that each showing gets the full time. */
const Countdown = ({ isRunning, onEnd }: { isRunning: boolean; onEnd: () => void }) => {
  const timeLeft = useRef(PAGE_TIME);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!isRunning) return undefined;
    const start = performance.now();
    const timer = setTimeout(end, timeLeft.current);
    return () => {
      clearTimeout(timer);
      timeLeft.current -= performance.now() - start;
    };
  }, [isRunning]);
  return null;
};

/** One page's bar: full before the current page, filling on it, empty after it. */
export const StoryProgressBarView = (props: Props) => {
  const { viewIndex, selectedIndex, isAnimationActive, onSlideComplete, isLight } = props;
  const theme = useTheme();
  const isCurrent = viewIndex === selectedIndex;
  return (
    <>
      <ProgressBar
        progress={viewIndex <= selectedIndex ? 100 : 0}
        duration={isCurrent ? PAGE_TIME : undefined}
        isPaused={!isAnimationActive}
        height={2}
        isRounded
        color={isLight ? theme.primary : theme.white}
        trackColor={isLight ? theme.primary03 : theme.white03}
        style={styles.bar}
      />
      {isCurrent && <Countdown isRunning={isAnimationActive} onEnd={() => onSlideComplete(viewIndex)} />}
    </>
  );
};
