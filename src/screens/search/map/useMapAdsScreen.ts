/*
 * Decides whether the map screen may stay open and where its button leads. Both ways to the list
 * go through openList: the redirect on focus for a category without a map, and the button when
 * there are adverts to list.
 */
import { StackActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { REAL_ESTATE_CATEGORY_ID } from '@/config/catalogue';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { useScreenParams } from '@/routes/useScreenParams';

export function useMapAdsScreen() {
  const navigation = useNavigation();
  const leaveScreen = useLeaveScreen();
  const { categoryId, adsCounter } = useScreenParams(ScreenNamesEnum.MAP_CLUSTER);
  const hasMap = categoryId === REAL_ESTATE_CATEGORY_ID;

  const openList = useCallback(() => {
    // After the first replace this screen is no longer focused, so a second press does nothing. It
    // replaces and doesn't push, because going back to a map without real estate would focus it
    // and redirect again.
    if (navigation.isFocused()) navigation.dispatch(StackActions.replace(ScreenNamesEnum.SEARCH_RESULTS));
  }, [navigation]);

  // only real estate has a map
  useFocusEffect(
    useCallback(() => {
      if (!hasMap) openList();
    }, [hasMap, openList]),
  );

  // A counter of 0 and a missing one are treated alike: both leave the screen.
  return { hasMap, handlePress: () => (adsCounter ? openList() : leaveScreen()) };
}
