/*
 * Draws one stroked circle for each category, with a single dash as its arc. Slices are matched to
 * categories by index, so both lists must keep the same order.
 */
import Svg, { Circle } from 'react-native-svg';
import { useTheme } from 'styled-components/native';
import type { ShownCategory } from './categoriesToShow';
import { ringSlices } from './ringSlices';

const RING_SIZE = 213;

const MIDDLE = RING_SIZE / 2;
const RADIUS = 90;
/**
 * Length of one degree along the stroke's middle line, about 1.571. A single category sweeps 359°,
 * which is a dash of about 564.
 */
const DEGREE = (2 * Math.PI * RADIUS) / 360;

/**
 * The stroke reaches 16 beyond the radius, to 106, and just fits within the 106.5 from the middle
 * to the edge.
 */
const circle = { cx: MIDDLE, cy: MIDDLE, r: RADIUS, strokeWidth: 32, fill: 'none' };

/** The chart's ring, grey if nothing was spent. */
export function Ring({ categories }: { categories: ShownCategory[] }) {
  const { colors } = useTheme();
  const slices = ringSlices(categories.map(({ amount }) => amount));
  const hasSpending = slices.some(({ sweep }) => sweep > 0);

  return (
    <Svg width={RING_SIZE} height={RING_SIZE}>
      {hasSpending ? (
        categories.map(({ name, color }, index) => {
          // SVG angles start at three o'clock, so 90 is subtracted to begin the first arc at the
          // top.
          const { start, sweep } = slices[index]!;
          return (
            <Circle
              key={name}
              {...circle}
              stroke={color}
              // dashes, because an arc of 360° would draw nothing
              strokeDasharray={[sweep * DEGREE, 360 * DEGREE]}
              transform={`rotate(${start - 90} ${MIDDLE} ${MIDDLE})`}
            />
          );
        })
      ) : (
        <Circle {...circle} stroke={colors.background5} />
      )}
    </Svg>
  );
}
