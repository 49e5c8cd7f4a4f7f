/*
 * Lays an invisible native range input over a drawn track, fill and thumb, so the browser handles
 * dragging, keys and accessibility while the look is ours. Each movement goes to onChange, and the
 * caller must return the new value for the drawing to follow. onRelease is held back until a
 * gesture ends: at the DOM "change" event for a pointer, at key up or blur for the keyboard.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CSSProperties } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/ui/theme';
import type { SliderTrackProps } from './SliderTrack';

/**
 * Half of it pads the slider, so the drawn thumb's centre travels from 12 points to the width less
 * 12. The input's inset of 4 plus half of the browser's 16-point thumb gives the same 12.
 */
const THUMB = 24;

/** Invisible, over our drawing. The inset lines the browser's 16-point thumb up with ours. */
const inputStyle: CSSProperties = {
  position: 'absolute',
  left: 4,
  width: 'calc(100% - 8px)',
  height: '100%',
  margin: 0,
  opacity: 0,
  cursor: 'pointer',
  touchAction: 'pan-y',
};

const useStyles = createStyles((theme) => ({
  slider: { height: 44, justifyContent: 'center', paddingHorizontal: THUMB / 2 },
  track: { height: 4, borderRadius: 2, justifyContent: 'center' },
  fill: { height: 4, borderRadius: 2 },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
    borderWidth: 3,
    borderColor: theme.white,
    boxShadow: '0 1px 6px rgba(26, 16, 84, 0.3)',
  },
  focused: { outlineWidth: 2, outlineStyle: 'solid', outlineColor: theme.primaryText, outlineOffset: 1 },
}));

export const SliderTrack = (props: SliderTrackProps) => {
  const { value, min, max, step, onChange, onRelease, label, valueText, color, trackColor, testID } = props;
  const styles = useStyles();
  const input = useRef<HTMLInputElement>(null);
  // A ref, because the native listener and the key handlers need the current state at once and
  // nothing drawn depends on it.
  const key = useRef({ isDown: false, hasMoved: false });
  const [hasFocusRing, setFocusRing] = useState(false);

  // The DOM's "change" event, unlike React's, marks the end of a drag. It also fires for each repeat of a held key.
  const commit = useEffectEvent((event: Event) => {
    // A held key only marks that the value moved, so ten repeats lead to one onRelease.
    if (key.current.isDown) key.current.hasMoved = true;
    else onRelease?.((event.target as HTMLInputElement).valueAsNumber);
  });
  // Subscribes once per mount; commit is an effect event, so it still calls the latest onRelease.
  useEffect(() => {
    const element = input.current;
    const listener = (event: Event) => commit(event);
    element?.addEventListener('change', listener);
    return () => element?.removeEventListener('change', listener);
  }, []);

  const releaseKey = () => {
    // A key that changed nothing, such as Tab, releases nothing. The value is the prop from the
    // latest render, so it relies on onChange having been fed back.
    if (key.current.hasMoved) onRelease?.(value);
    key.current = { isDown: false, hasMoved: false };
  };

  // With min 0, max 200 and value 50 this is 25%. An empty range gives 0% instead of dividing by
  // zero.
  const share = `${max > min ? ((value - min) * 100) / (max - min) : 0}%` as const;
  return (
    <View style={styles.slider}>
      <View style={[styles.track, { backgroundColor: trackColor }]}>
        <View style={[styles.fill, { width: share, backgroundColor: color }]} />
        <View style={[styles.thumb, hasFocusRing && styles.focused, { left: share, backgroundColor: color }]} />
      </View>
      <input
        ref={input}
        type="range"
        min={min}
        max={max}
        step={step}
        value={value}
        aria-label={label}
        aria-valuetext={valueText}
        data-testid={testID}
        onChange={({ target }) => onChange(target.valueAsNumber)}
        onKeyDown={() => {
          key.current.isDown = true;
          // Covers a field first focused by pointer, without a ring, and then moved by keys.
          setFocusRing(true);
        }}
        onKeyUp={releaseKey}
        onFocus={({ target }) => setFocusRing(target.matches(':focus-visible'))}
        onBlur={() => {
          // If focus leaves while a key is down, its key up goes elsewhere, so the pending release
          // happens here. After a normal key up, hasMoved is already false and nothing is sent
          // twice.
          releaseKey();
          setFocusRing(false);
        }}
        style={inputStyle}
      />
    </View>
  );
};
