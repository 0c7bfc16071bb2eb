/*
 * Offers the way from the result list to the map and renders nothing where the map has nothing to
 * show. The params it sends are what useMapAdsScreen reads: categoryId keeps the map open, and
 * adsCounter decides whether the map's button leads to the list or leaves the screen.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { MAP_RESTRICTED_CATEGORIES, REAL_ESTATE_CATEGORY_ID } from '@/config/catalogue';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { FloatingPlace } from '../FloatingPlace';
import type { useSearchResults } from './useSearchResults';

/** Opens the results on the map, if they are real estate. */
export function OnMapButton({
  categoryId,
  subcategoryId,
  adsCounter,
  hasAdverts,
}: ReturnType<typeof useSearchResults>['onMap']) {
  const { t } = useTranslation();
  const { shadow } = useTheme();
  // Without a subcategory the whole category is shown, which counts as having a map. With one, it
  // must not be on the restricted list.
  const hasMap = !subcategoryId || !MAP_RESTRICTED_CATEGORIES.includes(subcategoryId);
  // hasAdverts also hides the button while the first results are loading.
  if (categoryId !== REAL_ESTATE_CATEGORY_ID || !hasMap || !hasAdverts) return null;

  return (
    <Place style={{ boxShadow: shadow.shadow4px }}>
      <SimpleButton
        type="primary"
        icon="location"
        text={t('on_map')}
        testID="on-map-button"
        onPress={() => openRoute(ScreenNamesEnum.MAP_CLUSTER, { categoryId, subcategoryId, adsCounter })}
      />
    </Place>
  );
}

const Place = styled(FloatingPlace)`
  padding: 0 12px;
`;
