import DateTimePicker from '@react-native-community/datetimepicker';

export type TimeWheelProps = {
  value: Date;
  onChange: (time: Date) => void;
  color: string;
  /** For screen readers. */
  name: string;
};

/** An iPhone's wheel for hours and minutes. */
export const TimeWheel = ({ value, onChange, color, name }: TimeWheelProps) => (
  <DateTimePicker
    accessibilityLabel={name}
    mode="time"
    display="spinner"
    // always a 24-hour clock
    locale="ro-RO"
    textColor={color}
    value={value}
    onValueChange={(_, time) => onChange(time)}
    style={{ flex: 1 }}
  />
);
