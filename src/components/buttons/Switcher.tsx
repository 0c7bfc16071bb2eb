/*
 * Wraps the platform's switch with the theme's colours and a size for each system.
 */
import { Switch, type SwitchProps } from 'react-native';
import { useTheme } from 'styled-components/native';
import { IS_ANDROID } from '@/config/device';

type SwitcherProps = {
  value: boolean;
  /**
   * Has to lead to a new `value`: the switch is controlled, so it goes back to the old position if
   * the parent keeps the old one.
   */
  onChange: (value: boolean) => void;
  disabled?: boolean;
  testID?: string;
  accessibilityLabel?: string;
};

const TOUCH_AREA = { top: 10, bottom: 10, left: 5, right: 5 };

export default function Switcher({
  value,
  onChange,
  disabled = false,
  testID,
  accessibilityLabel,
}: SwitcherProps) {
  const { colors } = useTheme();
  // Used for both positions, so the thumb keeps its colour when the switch is turned.
  const thumbColor = IS_ANDROID ? colors.labelColorWhite : colors.white;
  // in browsers the thumb has a separate colour for "on"
  const browserProps = { activeThumbColor: thumbColor } as SwitchProps;

  // The scale changes how large the switch is drawn, not the space it takes in the layout.
  return (
    <Switch
      {...browserProps}
      value={value}
      onValueChange={onChange}
      disabled={disabled}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      hitSlop={TOUCH_AREA}
      trackColor={{ true: colors.blue, false: colors.labelColor2 }}
      ios_backgroundColor={colors.systemFill2}
      thumbColor={thumbColor}
      style={{ transform: [{ scale: IS_ANDROID ? 1.1 : 0.7 }], opacity: IS_ANDROID && disabled ? 0.2 : 1 }}
    />
  );
}
