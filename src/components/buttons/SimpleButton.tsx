/*
 * Renders a button whose colours come from a named look, resolved against the current theme on
 * each render. Being inactive overrides the look and blocks presses, while loading swaps icon and
 * text for a spinner and leaves the button pressable. The outer box handles the place in a row,
 * and the inner surface handles the press, the fill and the shadow.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { IS_ANDROID } from '@/config/device';
import type { Theme } from '@/theme/themes';
import Icon from '../Icon';
import type { IconName } from '../iconName';
import { Pressable } from '../Pressable';
import { LoadingIndicator } from '../states/LoadingIndicator';
import { Body2 } from '../text/Typography';

export type SimpleButtonProps = {
  isActive?: boolean;
  /** Already translated. */
  text?: string;
  /** Also called while `loading`: set `isActive` to false too if it must not run twice. */
  onPress?: () => void;
  icon?: IconName | '';
  iconSize?: number;
  /**
   * The open string type lets other names through; they get `otherLook`, as does a button without
   * a type.
   */
  type?: 'primary' | 'success' | 'light' | 'simple' | 'tertiary' | (string & {});
  big?: boolean;
  loading?: boolean;
  /**
   * Replaces the look's label colour while the button is active; an empty string counts as not
   * given.
   */
  textColor?: string;
  /**
   * Goes to the outer box, so it suits margins and flex. Fill, height or corners belong in
   * `buttonStyles`, which reaches the pressable surface.
   */
  style?: StyleProp<ViewStyle>;
  buttonStyles?: StyleProp<ViewStyle>;
  testID?: string;
};

type Look = { background: string; label: string; spinner: string };

/**
 * Functions instead of fixed values, because the colours are known once a component has read the
 * theme, and they change with it.
 */
const looks: Record<string, (colors: Theme['colors']) => Look> = {
  primary: (colors) => ({ background: colors.active, label: colors.textButtonPrimary, spinner: 'white' }),
  success: (colors) => ({ background: colors.green, label: colors.textButtonPrimary, spinner: 'gray' }),
  light: (colors) => ({ background: colors.grayButton, label: colors.labelColor1, spinner: 'gray' }),
  simple: (colors) => ({ background: 'transparent', label: colors.blue, spinner: 'gray' }),
  tertiary: (colors) => ({ background: colors.background3, label: colors.blue, spinner: colors.blue }),
};
const otherLook = (colors: Theme['colors']): Look => ({
  background: colors.background3,
  label: colors.textButtonSecondary,
  spinner: 'gray',
});

/** The usual button. `Button` takes any colour and the full width, `ActionButton` is one option of a choice. */
export default function SimpleButton({
  isActive = true,
  text,
  onPress,
  icon,
  iconSize = 20,
  type = '',
  big = false,
  loading = false,
  textColor,
  style,
  buttonStyles,
  testID,
}: SimpleButtonProps) {
  const { colors, shadow } = useTheme();
  const look = (looks[type] ?? otherLook)(colors);
  const color = isActive ? textColor || look.label : colors.labelColor3;
  const isLight = type === 'light';
  const surfaceStyle = {
    backgroundColor: isActive ? look.background : colors.disabled,
    boxShadow: isLight ? shadow.shadowButton : undefined,
  };
  // Last in the style list, so it wins over `buttonStyles`. It is left out while the button is
  // inactive or loading; `false` in a style list is ignored.
  const androidShadow = IS_ANDROID && isLight && isActive && !loading && shadow.shadowButtonAndroid;

  return (
    <Box style={style}>
      <Surface
        testID={testID}
        aria-label={text}
        aria-busy={loading}
        disabled={!isActive}
        onPress={onPress && (() => onPress())}
        style={[surfaceStyle, buttonStyles, androidShadow]}
      >
        {loading ? (
          // a white spinner isn't visible on an inactive button
          <LoadingIndicator size="small" color={isActive ? look.spinner : colors.labelColor2} />
        ) : (
          <>
            {icon ? <Glyph name={icon} size={iconSize} color={color} /> : null}
            <Label
              weight="medium"
              style={[
                { color },
                big ? { fontSize: 16, letterSpacing: 0.07 } : { fontSize: 14, letterSpacing: 0.04 },
              ]}
            >
              {text}
            </Label>
          </>
        )}
      </Surface>
    </Box>
  );
}

/**
 * Shares a row equally with its neighbours. The padding puts 8px between two buttons, and the -4px
 * side margins of `ButtonRow` cancel it at both ends.
 */
const Box = styled.View`
  flex: 1;
  padding: 0 4px;
`;

const Surface = styled(Pressable)`
  flex-grow: 1;
  min-height: 40px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding: 0 8px;
  border-radius: 12px;
`;

const Glyph = styled(Icon)`
  margin-right: 10px;
`;

const Label = styled(Body2)`
  text-align: center;
`;
