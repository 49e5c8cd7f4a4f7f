import { useEffect, useRef, useState } from 'react';
import { Dimensions } from 'react-native';
import type { HostInstance } from 'react-native';
import { generateRandomString } from '@/core/formatters';
import { useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { useOnScroll } from '@/ui/page/scrolling';

/** Ties together all events of an offer that stands in one place at one time. */
export const makeInstanceId = (userId: string) => `${userId}_${generateRandomString()}_${Date.now()}`;

/** One such id for as long as the component stands. */
export const useInstanceId = () => {
  const userId = useAppSelector((state) => state.auth.user.id);
  const [id] = useState(() => makeInstanceId(userId));
  return id;
};

type Way = 'across' | 'down';

/** The far edge of the area that the app draws in: a wide or tall window has it in the middle. */
const farEdge = (way: Way) => {
  const { width, height } = Dimensions.get('window');
  const [size, most] = way === 'down' ? [height, constants.maxScreenHeight] : [width, constants.maxScreenWidth];
  return (size + Math.min(size, most)) / 2;
};

type Impression = {
  /** Once, when the offer has its place on the page. */
  onDrawn?: () => void;
  /** Once, when half of it has come into view. */
  onSeen?: () => void;
  /** The direction in which the list around it scrolls. */
  way?: Way;
};

// What comes in with a movement has its place by then.
const entrance = 600;

/**
 * Tells when an offer was drawn and when it was first seen: `<View {...useImpression({ onDrawn, onSeen })}>`. It must
 * stand in a `Page` that scrolls, or inside `Scrolling`.
 */
export const useImpression = ({ onDrawn, onSeen, way = 'down' }: Impression) => {
  const view = useRef<HostInstance>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const told = useRef({ isDrawn: false, isSeen: false });

  const look = () => {
    if (!told.current.isDrawn || told.current.isSeen) return;
    view.current?.measureInWindow((x, y, width, height) => {
      const middle = way === 'down' ? y + height / 2 : x + width / 2;
      if (told.current.isSeen || middle > farEdge(way)) return;
      told.current.isSeen = true;
      onSeen?.();
    });
  };
  useOnScroll(look);
  useEffect(() => () => clearTimeout(timer.current), []);

  const onLayout = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(look, entrance);
    if (told.current.isDrawn) return;
    told.current.isDrawn = true;
    onDrawn?.();
  };
  return { ref: view, onLayout };
};
