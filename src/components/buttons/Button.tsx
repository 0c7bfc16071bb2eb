/*
 * Draws a filled button whose colours follow `isActive`, while `loading` changes its content and
 * blocks presses. An inactive button swaps both text and fill for the theme's grey values,
 * whatever colours the caller passed. A loading one keeps its colours and its text, and the
 * spinner takes the place of the icon.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import Icon from '../Icon';
import type { IconName } from '../iconName';
import { Pressable } from '../Pressable';
import { LoadingIndicator } from '../states/LoadingIndicator';
import { Body1, type TextWeight } from '../text/Typography';

type Props = {
  onPress: () => void;
  isActive?: boolean;
  /** While the request is pending: the button shows a spinner and can't be pressed. */
  loading?: boolean;
  text?: string;
  style?: StyleProp<ViewStyle>;
  icon?: IconName | '';
  textColor?: string;
  textWeight?: TextWeight;
  backgroundColor?: string;
  testID?: string;
};

export default function Button({
  onPress,
  isActive = true,
  loading = false,
  text,
  style,
  icon,
  textColor = '#fff',
  textWeight = 'regular',
  backgroundColor,
  testID,
}: Props) {
  const { colors } = useTheme();
  const color = isActive ? textColor : colors.labelColor3;
  // `style` comes after this fill in the style list, so a background colour given there wins even
  // when the button is inactive; `backgroundColor` gives way to the grey.
  const fill = isActive ? (backgroundColor ?? colors.blue) : colors.systemFill3;

  return (
    <Bar
      testID={testID}
      aria-label={text}
      aria-busy={loading}
      disabled={!isActive || loading}
      // without the event, since the handler may have an optional parameter
      onPress={() => onPress()}
      style={[{ backgroundColor: fill }, style]}
    >
      {icon && !loading ? <Glyph name={icon} color={color} /> : null}
      {loading && <Spinner size="small" color={color} />}
      <Label weight={textWeight} style={{ color }}>
        {text}
      </Label>
    </Bar>
  );
}

const Bar = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding: 10px 16px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
`;

const Glyph = styled(Icon)`
  font-size: 20px;
  margin-right: 10px;
`;

/**
 * Keeps the spinner at its own size with the icon's margin, so the text stays next to it.
 */
const Spinner = styled(LoadingIndicator)`
  flex: none;
  margin-right: 10px;
`;

const Label = styled(Body1)`
  text-align: center;
`;
