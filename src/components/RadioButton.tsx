/*
 * Draws a checked or unchecked icon that reports presses but keeps no state: the mark changes only
 * when the caller passes another isSelected. Screen readers are told it is a checkbox.
 */
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import Icon from './Icon';

type Props = {
  isSelected: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
};

export default function RadioButton({ isSelected, onPress, style, testID, accessibilityLabel }: Props) {
  const { colors } = useTheme();

  // Without onPress it doesn't fade when touched. The hitSlop widens the touch area: a box of 24
  // by 24 would react over 84 by 44.
  return (
    <TouchableOpacity
      testID={testID}
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      aria-label={accessibilityLabel}
      activeOpacity={onPress ? 0.6 : 1}
      hitSlop={{ top: 10, bottom: 10, left: 30, right: 30 }}
      onPress={onPress}
      style={style}
    >
      <Icon
        name={isSelected ? 'checkbox_on' : 'checkbox_off'}
        size={24}
        color={isSelected ? colors.blue : colors.labelColor3}
      />
    </TouchableOpacity>
  );
}
