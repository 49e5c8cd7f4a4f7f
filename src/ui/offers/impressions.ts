import { useEffect, useRef, useState } from 'react';
import { Dimensions } from 'react-native';
import type { HostInstance } from 'react-native';
import { generateRandomString } from '@/core/formatters';
import { useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { useOnScroll } from '@/ui/page/scrolling';

/** An id that links all events of one impression of an offer. */
const makeInstanceId = (userId: string) => `${userId}_${generateRandomString()}_${Date.now()}`;

/** An instance id that is stable while the component is mounted. */
export const useInstanceId = () => {
  const userId = useAppSelector((state) => state.auth.user.id);
  const [id] = useState(() => makeInstanceId(userId));
  return id;
};

type Way = 'across' | 'down';

/** The far edge of the app's content area, which is centred in large windows. */
const farEdge = (way: Way) => {
  const { width, height } = Dimensions.get('window');
  const [size, most] = way === 'down' ? [height, constants.maxScreenHeight] : [width, constants.maxScreenWidth];
  return (size + Math.min(size, most)) / 2;
};

type Impression = {
  /** Called once, when the offer is laid out. */
  onRendered?: () => void;
  /** Called once, when half of it is in view. */
  onSeen?: () => void;
  /** The scroll direction of the enclosing list. */
  way?: Way;
};

// Entrance animations have finished by then.
const entrance = 600;

/**
 * Reports when an offer is rendered and when it is first seen: `<View {...useImpression({ onRendered, onSeen })}>`. Must
 * be inside a scrollable `Page` or `Scrolling`.
 */
export const useImpression = ({ onRendered, onSeen, way = 'down' }: Impression) => {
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
    onRendered?.();
  };
  return { ref: view, onLayout };
};
