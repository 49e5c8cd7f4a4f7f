import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Circle, Svg } from '@/ui/svg';
import { useTheme } from '@/ui/theme';
import { linear, useTween } from '@/ui/useTween';
import type { Slice } from '../figures';

const THICKNESS = 8;
/** Separates the slices for those who can't tell their colours apart. */
const GAP = 1.5;
const FILL_DELAY_MS = 1200;
const FILL_MS = 500;

const percentOf = (slices: Slice[]) => slices.reduce((total, { percent }) => total + percent, 0);

type RingProps = { slices: Slice[]; centre: number; radius: number; filled: number };

const Ring = ({ slices, centre, radius, filled }: RingProps) => {
  const theme = useTheme();
  const r = radius - THICKNESS / 2;
  const circle = { cx: centre, cy: centre, r, fill: 'none', strokeWidth: THICKNESS };
  const around = 2 * Math.PI * r;
  // Categories that add up to more than the totals still make only one turn.
  const unit = (around * filled) / Math.max(percentOf(slices), 100);
  return slices.map(({ percent, color }, index) =>
    percent > 0 && filled > 0 ? (
      <Circle
        key={index}
        {...circle}
        stroke={theme[color]}
        strokeDasharray={`${Math.max(percent * unit - (slices.length > 1 ? GAP : 0), 1)} ${around}`}
        strokeDashoffset={-percentOf(slices.slice(0, index)) * unit}
        transform={`rotate(-90 ${centre} ${centre})`}
      />
    ) : null,
  );
};

type Props = { outer: Slice[]; inner: Slice[]; radius: number; label: string };

/** Income outside and spending by category inside. The rings fill once the rows beside them have entered. */
export const Donut = ({ outer, inner, radius, label }: Props) => {
  const theme = useTheme();
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDue(true), FILL_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  const filled = useTween(isDue ? 1 : 0, FILL_MS, 0, linear);
  return (
    <View accessible role="img" aria-label={label} testID="donut">
      <Svg aria-hidden width={2 * radius} height={2 * radius}>
        {[radius - 0.5, radius - 2 * THICKNESS].map((r) => (
          <Circle key={r} cx={radius} cy={radius} r={r} fill="none" stroke={theme.lightSteel} strokeWidth={1} />
        ))}
        <Ring slices={outer} centre={radius} radius={radius} filled={filled} />
        <Ring slices={inner} centre={radius} radius={radius - THICKNESS} filled={filled} />
      </Svg>
    </View>
  );
};
