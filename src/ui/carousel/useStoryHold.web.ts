import { useState } from 'react';
import type { StoryHold } from './useStoryHold';

/** Holds a story while the pointer is over its pages, or the keyboard's focus is on them or in the header. */
export const useStoryHold = (): StoryHold => {
  const [isHovered, setHovered] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const focus = {
    // A tapped dot takes the focus too, and must not hold the story for good.
    onFocus: ({ target }: { target: unknown }) => setFocused((target as HTMLElement).matches(':focus-visible')),
    onBlur: () => setFocused(false),
  };
  const hold = () => setHovered(true);
  return {
    isHeld: isHovered || isFocused,
    // A story that opens under the pointer is moved over, but never entered.
    pageProps: { ...focus, onPointerEnter: hold, onPointerMove: hold, onPointerLeave: () => setHovered(false) },
    headerProps: focus,
  };
};
