import { use, useLayoutEffect, useState } from 'react';
import type { Dispatch, ReactNode, SetStateAction } from 'react';
import { createSharedContext } from '@/core/context';
import { constants } from '@/core/theme';

/** How much of the window's bottom the phone's navigation bar covers. `SystemBars` provides the measured value. */
export const WindowInset = createSharedContext(constants.bottomInset);

type Edge = {
  /** How many bars stand on the bottom edge now. */
  bars: number;
  setBars?: Dispatch<SetStateAction<number>>;
  /** A frame around this place has the padding already. */
  isPadded?: boolean;
};

const EdgeContext = createSharedContext<Edge>({ bars: 0 });

/**
 * Wraps what fills the window. Of the frames in it that touch the bottom edge, exactly one keeps clear of the phone's
 * navigation bar: the bar at the bottom if there is one, else the page.
 */
export const BottomEdge = ({ children }: { children: ReactNode }) => {
  const [bars, setBars] = useState(0);
  return <EdgeContext value={{ bars, setBars }}>{children}</EdgeContext>;
};

/** The bottom padding that a page or a dialog needs. */
export const useBottomInset = () => {
  const { bars, isPadded } = use(EdgeContext);
  const inset = use(WindowInset);
  return isPadded || bars ? 0 : inset;
};

/** The style of a coloured block at the end of a page: it reaches under the navigation bar, its content doesn't. */
export const useBottomBleed = (padding = 0) => {
  const inset = useBottomInset();
  return { marginBottom: -inset, paddingBottom: padding + inset };
};

/** The bottom padding of a bar that stands on the bottom edge. It takes over from the page above. */
export const useBarInset = () => {
  const { setBars, isPadded } = use(EdgeContext);
  const window = use(WindowInset);
  const inset = isPadded ? 0 : window;
  useLayoutEffect(() => {
    if (!inset) return undefined;
    setBars?.((count) => count + 1);
    return () => setBars?.((count) => count - 1);
  }, [inset, setBars]);
  return inset;
};

/** Wraps frames that stand inside or above something that keeps clear already, such as the tab bar. */
export const PaddedArea = ({ children }: { children: ReactNode }) => (
  <EdgeContext value={{ bars: 0, isPadded: true }}>{children}</EdgeContext>
);
