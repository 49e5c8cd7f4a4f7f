import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import { linear, useTween } from './useTween';

/** In order of frames. The value is interpolated between two keyframes, and held before the first and after the last. */
type Keyframes = readonly (readonly [frame: number, value: number])[];

/** A square picture. `x` and `y` are its top left corner; lengths are in the canvas's units, `rotate` in degrees. */
type Layer = { picture: ImageSourcePropType; x: number; y: number; size: number } & Partial<
  Record<'opacity' | 'scale' | 'rotate' | 'translateX' | 'translateY', Keyframes>
>;

/** Layers from back to front. */
export type Animation = { width: number; height: number; frames: number; layers: readonly Layer[] };
type AnimationStatus = 'play' | 'reset' | 'end';

type Props = {
  /** To play again, pass another status in between. */
  animationStatus: AnimationStatus;
  source: Animation;
  /** The frame shown for "end". */
  frameCount?: number;
  /** The canvas is stretched to this size. */
  contentStyles?: StyleProp<ViewStyle>;
};

const FRAMES_PER_SECOND = 30;

const styles = StyleSheet.create({ view: { width: 25, height: 25 }, layer: { position: 'absolute' } });

const valueAt = (frame: number, keyframes: Keyframes | undefined, otherwise: number) => {
  if (!keyframes?.length) return otherwise;
  const next = keyframes.findIndex(([at]) => at > frame);
  if (next <= 0) return keyframes[next === 0 ? 0 : keyframes.length - 1][1];
  const [[start, from], [end, to]] = [keyframes[next - 1], keyframes[next]];
  return from + ((to - from) * (frame - start)) / (end - start);
};

const Frame = ({ source: { width, height, layers }, frame }: { source: Animation; frame: number }) =>
  layers.map((layer, index) => (
    <Image
      key={index}
      alt=""
      source={layer.picture}
      resizeMode="contain"
      style={[
        styles.layer,
        {
          left: `${((layer.x + valueAt(frame, layer.translateX, 0)) * 100) / width}%`,
          top: `${((layer.y + valueAt(frame, layer.translateY, 0)) * 100) / height}%`,
          width: `${(layer.size * 100) / width}%`,
          height: `${(layer.size * 100) / height}%`,
          opacity: valueAt(frame, layer.opacity, 1),
          transform: [{ scale: valueAt(frame, layer.scale, 1) }, { rotate: `${valueAt(frame, layer.rotate, 0)}deg` }],
        },
      ]}
    />
  ));

/** Plays a decorative animation of layered pictures once. Under reduced motion it jumps to the last frame. */
export const LottieView = ({ animationStatus, source, frameCount = 200, contentStyles }: Props) => {
  const isPlaying = animationStatus === 'play';
  const duration = (source.frames * 1000) / FRAMES_PER_SECOND;
  const played = useTween(isPlaying ? source.frames : 0, isPlaying ? duration : 0, 0, linear);
  return (
    <View aria-hidden style={[styles.view, contentStyles]}>
      <Frame source={source} frame={{ play: played, reset: 0, end: frameCount }[animationStatus]} />
    </View>
  );
};
