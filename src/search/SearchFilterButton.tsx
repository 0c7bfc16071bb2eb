/*
 * A button with an icon and, while filters are applied, their number. The number is given twice:
 * as a badge on the icon's corner and, for screen readers, as a part of the label.
 */
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { Pressable } from '@/components/Pressable';
import { Caption2 } from '@/components/text/Typography';

type Props = {
  onPress: () => void;
  iconName?: IconName;
  testID?: string;
  appliedCounter?: number;
  accessibilityLabel: string;
};

export function SearchFilterButton({
  onPress,
  iconName = 'filter',
  testID,
  appliedCounter = 0,
  accessibilityLabel,
}: Props) {
  const { colors } = useTheme();

  // With the label "Filters" and a count of 3 the accessible name is "Filters, 3". A count of 0 is
  // falsy, so it drops out and leaves "Filters" without a comma.
  return (
    <Area
      testID={testID}
      aria-label={[accessibilityLabel, appliedCounter].filter(Boolean).join(', ')}
      onPress={onPress}
    >
      <Icon name={iconName} size={22} color={colors.blue} />
      {appliedCounter > 0 && (
        <Badge testID="applied-counter">
          <Count>{appliedCounter}</Count>
        </Badge>
      )}
    </Area>
  );
}

/**
 * Adds 9 on each side of the icon of 22, which makes a touch area 40 high.
 */
const Area = styled(Pressable).attrs({ hitSlop: 9 })``;

/**
 * Taken out of the layout, so that the icon doesn't move when the badge appears. The width can
 * grow with the digits, the height can't.
 */
const Badge = styled.View`
  position: absolute;
  top: -5px;
  right: -5px;
  min-width: 15px;
  height: 15px;
  align-items: center;
  justify-content: center;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.colors.blue};
`;

const Count = styled(Caption2)`
  font-size: 10px;
  line-height: 14px;
  color: ${({ theme }) => theme.colors.white};
`;
