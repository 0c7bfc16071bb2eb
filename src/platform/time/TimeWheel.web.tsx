/*
 * A browser's time field with the same props as the wheel. It converts between `Date` and the
 * field's "07:05" text.
 */
import type { TimeWheelProps } from './TimeWheel';

const two = (part: number) => `${part}`.padStart(2, '0');

export const TimeWheel = ({ value, onChange, color, name }: TimeWheelProps) => (
  <input
    type="time"
    aria-label={name}
    value={`${two(value.getHours())}:${two(value.getMinutes())}`}
    onChange={({ target }) => {
      const [hours = 0, minutes = 0] = target.value.split(':').map(Number);
      // A cleared field gives an empty text and changes nothing. `setHours` works on a copy, so
      // the `value` prop stays as it is.
      if (target.value) onChange(new Date(new Date(value).setHours(hours, minutes)));
    }}
    style={{ margin: 'auto', border: 0, background: 'none', color, font: '34px Onest-regular' }}
  />
);
