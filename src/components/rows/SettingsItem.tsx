import type { ReactNode, Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import Icon from '../Icon';
import type { IconName } from '../iconName';
import { Pressable } from '../Pressable';
import { Subtitle2 } from '../text/Typography';

type Props = {
  /** Already translated. */
  title: string;
  iconName?: IconName;
  /** A small mark over the icon. */
  badge?: ReactNode;
  /** Shown at the right end. Screen readers say it with the title. */
  value?: ReactNode;
  rightArrow?: boolean;
  handlePress?: () => void;
  color?: 'primary' | 'error';
  mb?: number;
  buttonRef?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export default function SettingsItem({
  title,
  iconName,
  badge,
  value,
  rightArrow = false,
  handlePress,
  color = 'primary',
  mb = 4,
  buttonRef,
  style,
  testID,
}: Props) {
  const { colors } = useTheme();
  const textColor = color === 'error' ? colors.red : colors.labelColor1;

  return (
    <View ref={buttonRef} collapsable={false} testID={testID} style={{ marginBottom: mb }}>
      <Row isInList onPress={handlePress} style={style}>
        <IconBox>
          {iconName && <Glyph name={iconName} size={24} color={textColor} />}
          {badge}
        </IconBox>
        <Title numberOfLines={1} style={{ color: textColor }}>
          {title}
        </Title>
        {value}
        {rightArrow && <Arrow name="m_arow_right_2p" size={24} color={colors.labelColor3} />}
      </Row>
    </View>
  );
}

const Row = styled(Pressable)`
  height: 40px;
  flex-direction: row;
  align-items: center;
  padding: 8px 12px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.background3};
`;

const IconBox = styled.View`
  flex-direction: row;
`;

const Glyph = styled(Icon)`
  margin-right: 12px;
`;

const Title = styled(Subtitle2)`
  flex: 1;
`;

const Arrow = styled(Icon)`
  margin-left: 20px;
`;
