import { useNavigationState } from '@react-navigation/native';
import type { ScreenNamesEnum } from '@/config/screenNames';
import type { ScreenParams } from '@/config/screenParams';
import { openRoute, returnToRoute } from './openRoute';

/** The name of a screen below this one; 1 is the next one down. Correct only while this screen is on top. */
export const useRouteBelow = (depth = 1) =>
  useNavigationState(({ routes, index }) => routes[index - depth]?.name);

/**
 * Opens a screen, or returns to it if it is directly below this one: otherwise two screens that open each other would pile
 * up. A screen of the same name further down may be about another advert.
 */
export function useOpenOrReturn<Name extends ScreenNamesEnum.PAY_AD | ScreenNamesEnum.EDIT_PACKAGES>(
  name: Name,
) {
  const isBelow = useRouteBelow() === name;
  return (params: ScreenParams[Name]) =>
    isBelow ? returnToRoute<ScreenNamesEnum>(name, params) : openRoute<ScreenNamesEnum>(name, params);
}
