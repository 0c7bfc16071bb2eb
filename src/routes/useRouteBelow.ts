import { useNavigationState } from '@react-navigation/native';

/** The name of the screen that lies that many places below this one, while this one is in front. */
export const useRouteBelow = (places = 1) =>
  useNavigationState(({ routes, index }) => routes[index - places]?.name);
