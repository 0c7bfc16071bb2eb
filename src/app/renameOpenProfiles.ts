import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { ScreenNamesEnum } from '@/config/screenNames';
import { navigationRef } from '@/routes/navigationRef';

type State = NavigationState | PartialState<NavigationState>;

/** Open profiles load their user by login: gives them the new one after the user has changed it. */
export const renameOpenProfiles = (former: string, login: string) => {
  const rename = ({ key: target, routes }: State) => {
    for (const { name, key: source, params, state } of routes) {
      const { userLogin } = (params ?? {}) as { userLogin?: string };
      if (name === ScreenNamesEnum.SELLER_PROFILE && userLogin === former)
        navigationRef.dispatch({ ...CommonActions.setParams({ userLogin: login }), source, target });
      if (state) rename(state);
    }
  };
  const state = navigationRef.getRootState();
  if (state) rename(state);
};
