import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { actionLabel } from '@/i18n/actionLabel';
import { VERTICAL_PICTURE_HEIGHT } from './constants';
import type { AdProps, CardType } from './useAdListItem';

type AdActionIconProps = Pick<AdProps, 'adActionButton' | 'title'> & { cardType: CardType };

export function AdActionIcon({ adActionButton, title, cardType }: AdActionIconProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { type, isActive, activeColor, action } = adActionButton;
  const isHeart = type === 'favorite';

  return (
    <Button
      $top={cardType === 'vertical' ? VERTICAL_PICTURE_HEIGHT : 0}
      testID={`${UniqTestIdEnum.AD_LIST_ITEM.ICON}${type} ${isActive ? 'active' : 'inactive'}`}
      // without an icon, screen readers skip the button
      accessible={isHeart}
      aria-label={isHeart ? actionLabel(t('favorites'), title) : undefined}
      aria-pressed={isHeart ? isActive : undefined}
      hitSlop={15}
      onPress={action}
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

const Button = styled(Pressable)<{ $top: number }>`
  position: absolute;
  z-index: 1;
  top: ${({ $top }) => $top + 4}px;
  right: 4px;
  width: 24px;
  height: 24px;
`;
