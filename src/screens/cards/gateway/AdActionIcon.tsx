/*
 * Draws the action button in the corner of an advert card, with its look, state and action taken
 * from adActionButton. Only the favorite type gets an icon, a role and a label.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { UniqTestIdEnum } from '@/components/testIds';
import type { AdProps } from './useAdListItem';

type AdActionIconProps = {
  adActionButton: AdProps['adActionButton'];
  /** A round button that overlaps the picture. */
  isVertical?: boolean;
};

export function AdActionIcon({ adActionButton, isVertical = false }: AdActionIconProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // While loading is set, the button gets no press handler, so a second press can't start the
  // action again.
  const { type, isActive, activeColor, action, loading } = adActionButton;
  const isHeart = type === 'favorite';
  // Both candidates are defined at module level, so the choice stays the same component between
  // renders and the button isn't remounted.
  const Button = isVertical ? RoundButton : PlainButton;

  return (
    <Button
      testID={`${UniqTestIdEnum.AD_LIST_ITEM.ICON}${type} ${isActive ? 'active' : 'inactive'}`}
      role={isHeart ? 'button' : undefined}
      aria-label={isHeart ? t('favorites') : undefined}
      aria-selected={isActive}
      hitSlop={15}
      onPress={loading ? undefined : action}
    >
      {isHeart && (
        <Icon
          name={isActive ? 'favorite_announcement-1' : 'favorite_announcement__2p'}
          size={24}
          color={isActive && activeColor ? colors[activeColor] : colors.labelColor3}
        />
      )}
    </Button>
  );
}

const PlainButton = styled.Pressable`
  position: absolute;
  z-index: 1;
  top: 4px;
  right: 4px;
  width: 24px;
  height: 24px;
`;

/**
 * Keeps the absolute position and the right offset of PlainButton. With top at -12px, 12 of its
 * 32px stand above the parent's edge.
 */
const RoundButton = styled(PlainButton)`
  top: -12px;
  align-items: center;
  justify-content: center;
  width: 32px;
  height: 32px;
  border-radius: 16px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
  box-shadow: ${({ theme }) => theme.shadow.shadowButton};
`;
