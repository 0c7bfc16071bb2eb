import { useNavigationState } from '@react-navigation/native';
import type { ScreenNamesEnum } from '@/config/screenNames';
import type { ScreenParams } from '@/config/screenParams';
import { openRoute, returnToRoute } from './openRoute';

/** The name of the screen that lies that many places below this one, while this one is in front. */
export const useRouteBelow = (places = 1) =>
  useNavigationState(({ routes, index }) => routes[index - places]?.name);

/**
 * Opens a screen, or comes back to it where it lies right under this one: two screens that lead to each other would pile
 * up. One of that name further down is about something else.
 */
export function useOpenOrReturn<Name extends ScreenNamesEnum.PAY_AD | ScreenNamesEnum.EDIT_PACKAGES>(
  name: Name,
) {
  const isBelow = useRouteBelow() === name;
  return (params: ScreenParams[Name]) =>
    isBelow ? returnToRoute<ScreenNamesEnum>(name, params) : openRoute<ScreenNamesEnum>(name, params);
}
