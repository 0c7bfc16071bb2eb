import { useTranslation } from 'react-i18next';
import styled, { css, useTheme } from 'styled-components/native';
import { textOf } from '@/i18n/textOf';
import Icon from '../Icon';
import type { IconName } from '../iconName';
import { Pressable } from '../Pressable';

type Props = {
  icon: IconName;
  onPress: () => void;
  /** For a button over a picture. */
  withBg?: boolean;
  right?: number;
  disabled?: boolean;
};

/** A round button at the right end of a header. */
export function ShareButton({ icon, onPress, withBg = false, right = 18, disabled }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <Circle
      testID="share-icon"
      aria-label={textOf(t, icon)}
      $withBg={withBg}
      $right={right}
      disabled={disabled}
      hitSlop={6}
      onPress={onPress}
    >
      <Icon name={icon} size={18} color={disabled ? colors.labelColor3 : colors.blue} />
    </Circle>
  );
}

const Circle = styled(Pressable)<{ $withBg: boolean; $right: number }>`
  position: absolute;
  z-index: 10;
  top: 9px;
  right: ${({ $right }) => $right}px;
  width: 32px;
  height: 32px;
  align-items: center;
  justify-content: center;
  border-radius: ${({ theme }) => theme.borderRadius16}px;
  ${({ $withBg, theme }) =>
    $withBg &&
    css`
      top: 16px;
      background-color: ${theme.colors.labelColor5};
    `}
`;
