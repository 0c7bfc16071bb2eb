/*
 * Keeps the settings in React state and hands them out as one memoized object with their setters,
 * next to the Apollo client in use. The two view types start with defaults, which the stored
 * values replace once they have been read; their setters write to the storage and to the state.
 * The theme's setter changes only the state here.
 */
import type { ApolloClient } from '@apollo/client';
import { useEffect, useMemo, useState } from 'react';
import { createApolloClient } from '@/api/client/createApolloClient';
import type { EndpointsDomains } from '@/config/endpointDomains';
import { DefaultEndpointsDomains } from '@/config/endpointDomains';
import type { AppTheme, UserPreferencies } from '@/state/contexts';
import {
  getUserListViewType,
  getUserWorkViewType,
  setStoredUserListViewType,
  setStoredUserWorkViewType,
} from '@/state/storedPreferences';
import { useColorScheme } from './useColorScheme';

/** The settings of this phone, and the client for the chosen servers. */
export function usePreferences(firstClient: ApolloClient<object>, storedTheme: AppTheme) {
  const systemScheme = useColorScheme();
  const [appTheme, setAppTheme] = useState(storedTheme);
  const [isHorizontalViewType, setIsHorizontalViewType] = useState(true);
  const [isCompanyViewType, setIsCompanyViewType] = useState(false);
  // Client and endpoints share one state, so that they change in the same render and never belong
  // to different servers.
  const [{ client, endpoints }, setBackend] = useState({
    client: firstClient,
    endpoints: DefaultEndpointsDomains,
  });

  useEffect(() => {
    getUserListViewType().then(setIsHorizontalViewType);
    getUserWorkViewType().then(setIsCompanyViewType);
  }, []);

  // Only "dark" counts: with "system", a scheme that the phone doesn't report gives the light
  // mode.
  const isDarkMode = (appTheme === 'system' ? systemScheme : appTheme) === 'dark';

  // The object keeps its identity until one of the listed values changes, which spares its
  // consumers needless renders. State setters are stable and needn't be listed.
  const preferences = useMemo<UserPreferencies>(
    () => ({
      appTheme,
      setAppTheme,
      isDarkMode,
      isHorizontalViewType,
      setListViewType: (isHorizontal) => {
        setStoredUserListViewType(isHorizontal);
        setIsHorizontalViewType(isHorizontal);
      },
      isCompanyViewType,
      setCompanyViewType: (isCompany) => {
        setStoredUserWorkViewType(isCompany);
        setIsCompanyViewType(isCompany);
      },
      endpoints,
      changeAppEndpoints: (next: EndpointsDomains) =>
        setBackend({ client: createApolloClient(next), endpoints: next }),
    }),
    [appTheme, isDarkMode, isHorizontalViewType, isCompanyViewType, endpoints],
  );

  return { preferences, client };
}
