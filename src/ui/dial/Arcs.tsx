import { Circle, Path, Svg } from '@/ui/svg';
import { useTheme } from '@/ui/theme';
import { useTween } from '@/ui/useTween';
import { arcsPath, END_ANGLE, pointAt, segmentsOf, START_ANGLE } from './scales';
import type { DialKind, DialSize, Reading } from './scales';

export const measures = {
  large: { width: 250, height: 195, radius: 100, stroke: 10, markerRadius: 10, markerStroke: 6 },
  small: { width: 100, height: 75, radius: 30, stroke: 5, markerRadius: 5, markerStroke: 3 },
} as const;

export const SWEEP_TIME = 900;

const TICK_STEP = 6;

/** The dotted scale inside a large dial: arcs so short that only their round caps show. */
const ticks = Array.from({ length: (END_ANGLE - START_ANGLE) / TICK_STEP + 1 }, (_, index) => {
  const angle = START_ANGLE + index * TICK_STEP;
  return [angle - 0.1, angle + 0.1] as const;
});

type Props = { kind: DialKind; size: DialSize; reading?: Reading; emptyArcColor?: string; hasMarker: boolean };

const line = { fill: 'none', strokeLinecap: 'round' } as const;

/** The track, the fill that sweeps up to the reading, and the marker. */
export const Arcs = ({ kind, size, reading, emptyArcColor, hasMarker }: Props) => {
  const theme = useTheme();
  const { width, height, radius, stroke, markerRadius, markerStroke } = measures[size];
  const angle = useTween(reading?.fill ?? START_ANGLE, SWEEP_TIME, START_ANGLE);
  const centre = width / 2;
  const isLarge = size === 'large';
  const segments = segmentsOf[kind][size];
  const track = emptyArcColor ?? theme.lightGrayPremium;
  const color = reading && theme[reading.color];
  const filled = reading && arcsPath(segments, radius, centre, angle);
  const marker = reading && hasMarker && pointAt(angle + reading.marker - reading.fill, radius, centre);
  return (
    <Svg width={width} height={height}>
      {isLarge && (
        <Path
          {...line}
          d={arcsPath(ticks, radius - 18, centre, Infinity)}
          stroke={track}
          strokeWidth={2}
          opacity={0.4}
        />
      )}
      <Path
        {...line}
        d={arcsPath(segments, radius, centre)}
        stroke={track}
        strokeWidth={stroke}
        opacity={emptyArcColor ? 1 : 0.3}
      />
      {filled && isLarge ? <Path {...line} d={filled} stroke={color} strokeWidth={stroke * 2} opacity={0.14} /> : null}
      {filled ? <Path {...line} d={filled} stroke={color} strokeWidth={stroke} /> : null}
      {marker && isLarge && <Circle cx={marker.x} cy={marker.y} r={markerRadius * 2} fill={color} opacity={0.22} />}
      {marker && (
        <Circle
          cx={marker.x}
          cy={marker.y}
          r={markerRadius}
          fill={isLarge ? theme.bluePremium : theme.white}
          stroke={color}
          strokeWidth={markerStroke}
        />
      )}
    </Svg>
  );
};
