import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { UniqTestIdEnum } from '@/components/testIds';
import type { AdProps } from './useAdListItem';

export function AdActionIcon({ adActionButton }: Pick<AdProps, 'adActionButton'>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { type, isActive, activeColor, action } = adActionButton;
  const isHeart = type === 'favorite';

  return (
    <Button
      testID={`${UniqTestIdEnum.AD_LIST_ITEM.ICON}${type} ${isActive ? 'active' : 'inactive'}`}
      role={isHeart ? 'button' : undefined}
      aria-label={isHeart ? t('favorites') : undefined}
      // phones know the one, browsers the other
      aria-selected={isActive}
      aria-pressed={isActive}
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

const Button = styled.Pressable`
  position: absolute;
  z-index: 1;
  top: 4px;
  right: 4px;
  width: 24px;
  height: 24px;
`;
