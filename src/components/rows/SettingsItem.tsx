/*
 * Renders a pressable row with an optional icon, a title, a value and an arrow. One colour, chosen
 * by `color`, is shared by the icon and the title. The outer view carries the margin, the ref and
 * the test id, while the caller's `style` goes to the pressable row inside it.
 */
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

  // `buttonRef` points to the outer view, not to the pressable. `collapsable={false}` keeps
  // Android from removing that view from the native tree, so the ref has something to measure.
  return (
    <View ref={buttonRef} collapsable={false} testID={testID} style={{ marginBottom: mb }}>
      <Row isInList onPress={handlePress} style={style}>
        <IconBox>
          {iconName && <Glyph name={iconName} size={24} color={textColor} />}
          {badge}
        </IconBox>
        <Texts>
          <Title style={{ color: textColor }}>{title}</Title>
          {value}
        </Texts>
        {rightArrow && <Arrow name="m_arow_right_2p" size={24} color={colors.labelColor3} />}
      </Row>
    </View>
  );
}

const Row = styled(Pressable)`
  min-height: 40px;
  flex-direction: row;
  align-items: center;
  padding: 6px 12px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.background3};
`;

const IconBox = styled.View`
  flex-direction: row;
`;

/**
 * The gap belongs to the icon, so without an icon or badge the title starts right at the row's
 * padding.
 */
const Glyph = styled(Icon)`
  margin-right: 12px;
`;

// in a zoomed browser or with large letters the value goes below the title
const Texts = styled.View`
  flex: 1;
  flex-flow: row wrap;
  align-items: center;
`;

/**
 * Growing pushes the value to the right end; the maximum width makes a long title wrap inside the
 * row.
 */
const Title = styled(Subtitle2)`
  flex-grow: 1;
  max-width: 100%;
`;

const Arrow = styled(Icon)`
  margin-left: 20px;
`;
