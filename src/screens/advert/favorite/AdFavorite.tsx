import { useTranslation } from 'react-i18next';
import Animated, { FadeInRight } from 'react-native-reanimated';
import styled, { css, useTheme } from 'styled-components/native';
import { useFavoriteStatus } from '@/adverts/favorites/useFavoriteStatus';
import { useHandleFavorites } from '@/adverts/favorites/useHandleFavorites';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { getCategoriesInfo } from '@/config/utils/getCategoriesInfo';
import type { FullAdvert } from '../data/fullAdvert';

function useAdFavorite({ id, subCategory }: FullAdvert) {
  const isFavorite = useFavoriteStatus(id);
  const { handleFavoriteStatus } = useHandleFavorites();

  const handleChangeFavorite = () => {
    if (!isFavorite) {
      const { categoryId, subcategoryId } = getCategoriesInfo(subCategory);
      addAnalyticsEvent(AnalyticsEventsEnum.ADD_TO_FAVORITES, {
        location: AnalyticsLocationsEnum.AD_PAGE,
        ad_id: id,
        category: categoryId,
        subcategory: subcategoryId,
      });
    }
    handleFavoriteStatus({ id, isFavorite, noAnalytics: true });
  };

  return { isFavorite, handleChangeFavorite };
}

type Props = {
  item: FullAdvert;
  /** Without pictures the heart is beside the share button. */
  inHeader: boolean;
};

/** The page's favourite button. */
export function AdFavorite({ item, inHeader }: Props) {
  const { t } = useTranslation();
  const { colors, boxShadow } = useTheme();
  const { isFavorite, handleChangeFavorite } = useAdFavorite(item);
  const restColor = inHeader ? colors.blue : colors.labelColor2;

  return (
    <Place $inHeader={inHeader} entering={FadeInRight.duration(250)}>
      <Heart
        $inHeader={inHeader}
        style={!inHeader && { boxShadow }}
        pressedOpacity={0.5}
        hitSlop={6}
        aria-label={t('favorites')}
        aria-pressed={isFavorite}
        onPress={handleChangeFavorite}
        testID="ad-favorite-btn"
      >
        <Icon
          name={isFavorite ? 'favorite_announcement-1' : 'favorite_announcement__2p'}
          size={inHeader ? 18 : 26}
          color={isFavorite ? colors.orange : restColor}
          testID="ad-favorite-icon"
        />
      </Heart>
    </Place>
  );
}

const Place = styled(Animated.View)<{ $inHeader: boolean }>`
  position: absolute;
  z-index: 10;
  ${({ $inHeader }) => ($inHeader ? 'top: 9px; right: 50px;' : 'right: 15px; bottom: -9px;')}
`;

const Heart = styled(Pressable)<{ $inHeader: boolean }>`
  align-items: center;
  justify-content: center;
  ${({ $inHeader, theme }) =>
    $inHeader
      ? css`
          width: 32px;
          height: 32px;
        `
      : css`
          width: 42px;
          height: 42px;
          border-radius: 21px;
          background-color: ${theme.colors.background3};
        `}
`;
