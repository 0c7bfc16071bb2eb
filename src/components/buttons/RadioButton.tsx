/*
 * Draws a checkbox from the state its parent holds: a press calls `onPress`, and the mark changes
 * once `isSelected` does. `CheckMark` is the bare icon, with no role or press handling, so a row
 * that uses it has to provide both.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { describedBy } from '@/platform/fieldError';
import Icon from '../Icon';
import { Pressable } from '../Pressable';

type Props = {
  isSelected: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  /** From `describedBy`. */
  description?: ReturnType<typeof describedBy>;
};

/**
 * Around the default mark of 24 this makes an area 44 high and 84 wide, if `style` adds no size.
 */
const TOUCH_AREA = { top: 10, bottom: 10, left: 30, right: 30 };

export default function RadioButton({
  isSelected,
  onPress,
  style,
  testID,
  accessibilityLabel,
  description,
}: Props) {
  return (
    <Pressable
      testID={testID}
      role="checkbox"
      aria-checked={isSelected}
      aria-label={accessibilityLabel}
      {...description}
      hitSlop={TOUCH_AREA}
      onPress={onPress}
      style={style}
    >
      <CheckMark isChecked={isSelected} />
    </Pressable>
  );
}

/** For rows that are checkboxes as a whole. */
export function CheckMark({ isChecked, size = 24 }: { isChecked: boolean; size?: number }) {
  const { colors } = useTheme();

  return (
    <Icon
      name={isChecked ? 'checkbox_on' : 'checkbox_off'}
      size={size}
      color={isChecked ? colors.blue : colors.labelColor3}
    />
  );
}
