import { useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { createStyles, useTheme } from '../theme';
import { TouchableIcon } from '../TouchableIcon';
import { WebPageFrame } from '../web/WebPageFrame';
import type { LoadHandlers } from '../web/WebPageFrame';
import type { ZoomableImageProps } from './ZoomableImage';

const ZOOM_LEVELS = [1, 1.5, 2, 3, 5];

const scrollBox = { position: 'absolute', inset: 0, overflow: 'auto', outlineOffset: -2 } as const;

const useStyles = createStyles((theme) => ({
  controls: {
    position: 'absolute',
    bottom: 24,
    alignSelf: 'center',
    flexDirection: 'row',
    borderRadius: 22,
    backgroundColor: theme.white,
    boxShadow: '0 2px 12px rgba(26, 16, 84, 0.12)',
  },
}));

const Viewer = ({ src, title, onLoaded, onFailed }: ZoomableImageProps & LoadHandlers) => {
  const styles = useStyles();
  const theme = useTheme();
  const box = useRef<HTMLDivElement>(null);
  /** The point in the middle of the box, as a share of the image's size. */
  const centre = useRef({ x: 0.5, y: 0.5 });
  const [level, setLevel] = useState(0);

  useLayoutEffect(() => {
    if (!box.current) return;
    const { scrollWidth, scrollHeight, clientWidth, clientHeight } = box.current;
    const { x, y } = centre.current;
    box.current.scrollTo(x * scrollWidth - clientWidth / 2, y * scrollHeight - clientHeight / 2);
  }, [level]);

  const zoomTo = (next: number) => {
    if (!box.current) return;
    const { scrollLeft, scrollTop, scrollWidth, scrollHeight, clientWidth, clientHeight } = box.current;
    centre.current = {
      x: (scrollLeft + clientWidth / 2) / scrollWidth,
      y: (scrollTop + clientHeight / 2) / scrollHeight,
    };
    setLevel(next);
  };
  // Dimmed at the limit, not disabled: the button keeps the focus.
  const button = (next: number) => ({
    size: 16,
    ph: 16,
    pv: 14,
    iconColor: next in ZOOM_LEVELS ? theme.primaryText : theme.greyMedium,
    onPress: () => next in ZOOM_LEVELS && zoomTo(next),
  });
  const size = `${ZOOM_LEVELS[level] * 100}%`;
  return (
    <>
      <div ref={box} role="group" aria-label={title} tabIndex={0} style={scrollBox}>
        <img
          src={src}
          alt={title}
          onLoad={onLoaded}
          onError={onFailed}
          style={{ display: 'block', width: size, height: size, objectFit: 'contain' }}
        />
      </div>
      <View style={styles.controls}>
        <TouchableIcon icon="subtract" label="Zoom out" {...button(level - 1)} />
        <TouchableIcon icon="add" label="Zoom in" {...button(level + 1)} />
      </View>
    </>
  );
};

/** An image that fills its parent, in a scroll box with zoom buttons. */
export const ZoomableImage = (props: ZoomableImageProps) => (
  <WebPageFrame key={props.src} url={props.src}>
    {(handlers) => <Viewer {...props} {...handlers} />}
  </WebPageFrame>
);
