import DateTimePicker from '@react-native-community/datetimepicker';

export type TimeWheelProps = {
  value: Date;
  onChange: (time: Date) => void;
  color: string;
  /** What a screen reader calls it. */
  name: string;
};

/** An iPhone's wheel. */
export const TimeWheel = ({ value, onChange, color, name }: TimeWheelProps) => (
  <DateTimePicker
    accessibilityLabel={name}
    mode="time"
    display="spinner"
    // a 24-hour clock, whatever the phone's own
    locale="ro-RO"
    textColor={color}
    value={value}
    onValueChange={(_, time) => onChange(time)}
    style={{ flex: 1 }}
  />
);
