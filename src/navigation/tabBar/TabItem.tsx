/*
 * Draws one tab as a pressable icon with an optional badge. It keeps no state: the owner decides
 * focus, label and badge, and focus changes both the icon colour and what a screen reader
 * announces.
 */
import type { ReactNode } from 'react';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { Pressable } from '@/components/Pressable';

type Props = {
  icon: IconName;
  label: string;
  onPress: () => void;
  isFocused: boolean;
  BadgeElement?: ReactNode;
  testID: string;
};

export function TabItem({ icon, label, onPress, isFocused, BadgeElement, testID }: Props) {
  const { colors } = useTheme();

  return (
    <Area testID={testID} role="tab" aria-label={label} aria-selected={isFocused} onPress={onPress}>
      <Box>
        <Icon name={icon} size={22} color={isFocused ? colors.blue : colors.labelColor3} />
        {BadgeElement}
      </Box>
    </Area>
  );
}

/**
 * Equal flex gives the tabs equal shares of the free width, whatever their badges hold.
 */
const Area = styled(Pressable).attrs({ hitSlop: { top: 15, bottom: 15 } })`
  flex: 1;
  align-items: center;
`;

const Box = styled.View`
  width: 60px;
  align-items: center;
`;
