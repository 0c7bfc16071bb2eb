import type { StyleProp, ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import Icon from '../Icon';
import type { IconName } from '../iconName';
import { Pressable } from '../Pressable';
import { Body1, type TextWeight } from '../text/Typography';

type Props = {
  onPress: () => void;
  isActive?: boolean;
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
  const fill = isActive ? (backgroundColor ?? colors.blue) : colors.systemFill3;

  return (
    <Bar
      testID={testID}
      aria-label={text}
      disabled={!isActive}
      onPress={onPress}
      style={[{ backgroundColor: fill }, style]}
    >
      {icon ? <Glyph name={icon} color={color} /> : null}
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

const Label = styled(Body1)`
  text-align: center;
`;
