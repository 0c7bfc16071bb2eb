import { createContext, type RefObject } from 'react';
import type { View } from 'react-native';
import { DefaultEndpointsDomains, type EndpointsDomains } from '@/config/endpointDomains';
import { RemoteConfig } from '@/config/services';
import type { CameraHandle, MapViewHandle } from '@/platform/map/types';

export type AppTheme = 'system' | 'light' | 'dark';

export type UserPreferencies = {
  /** Undefined until the stored choice has been read. */
  appTheme?: AppTheme;
  setAppTheme(theme: AppTheme): void;
  isDarkMode: boolean;
  /** Lists show one card a row instead of a grid. */
  isHorizontalViewType: boolean;
  setListViewType(isHorizontal: boolean): void;
  /** Stored, but nothing reads it yet. */
  isCompanyViewType: boolean;
  setCompanyViewType(isCompany: boolean): void;
  endpoints: EndpointsDomains;
  changeAppEndpoints(endpoints: EndpointsDomains): void;
};

const doNothing = () => {};

const DefaultUserPreferences: UserPreferencies = {
  setAppTheme: doNothing,
  isDarkMode: false,
  isHorizontalViewType: true,
  setListViewType: doNothing,
  isCompanyViewType: false,
  setCompanyViewType: doNothing,
  endpoints: DefaultEndpointsDomains,
  changeAppEndpoints: doNothing,
};

export const UserPreferenciesContext = createContext(DefaultUserPreferences);

export const DefaultFirebaseContext = {
  [RemoteConfig.STORIES]: false,
  [RemoteConfig.SUPER_APP]: false,
  [RemoteConfig.MARKETPLACE_BANNERS]: '',
};

/** The remote configuration's values. */
export const FirebaseContext = createContext(DefaultFirebaseContext);

/** The bottom tab bar's view: the home tour measures it and its fifth child view. */
export const BottomBarPositionContext = createContext<RefObject<View | null> | null>(null);

type MapReferences = {
  mapViewRef: RefObject<MapViewHandle | null>;
  cameraRef: RefObject<CameraHandle | null>;
};

/** The map that a control belongs to. Both refs are empty until the map is mounted. */
export const MapContext = createContext<MapReferences>({
  mapViewRef: { current: null },
  cameraRef: { current: null },
});
