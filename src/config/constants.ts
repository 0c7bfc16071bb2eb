import { Dimensions } from 'react-native';
import { device } from '@/platform/device';
import { OS } from '@/platform/os';
import { settings } from '@/platform/settings';
import { BASIC_PACKAGE_ID } from './adForm';
import { Ad_ProductState, Ad_Source, PackageAlias } from './schemaTypes';
import { showPhone } from './utils/showPhone';

// Device

export const IS_IOS = OS === 'ios';
export const IS_ANDROID = OS === 'android';

export enum SystemOS {
  IOS = 'ios',
  ANDROID = 'android',
}

export const SOURCE = IS_IOS ? SystemOS.IOS : SystemOS.ANDROID;
export const RECOMMENDATIONS_SOURCE = IS_IOS ? Ad_Source.AdSourceIos : Ad_Source.AdSourceAndroid;
export const KEYBOARD_BEHAVIOR = IS_IOS ? 'padding' : 'height';
export const SUPPORTED_ORIENTATIONS: ('portrait' | 'landscape')[] = ['portrait', 'landscape'];
export const DEVICE_HAS_NOTCH = device.hasNotch;

export const windowWidth = Dimensions.get('window').width;
export const SMALL_SCREEN = 320;
export const IS_SMALL_SCREEN = Dimensions.get('screen').width <= SMALL_SCREEN;

// Gateways

/** An operation names its backend by one of these in the `host` of its variables or context. */
export enum HostsName {
  marketplace = 'marketplace',
  default = 'default',
  zidaveZa = 'zidaveza',
  master = 'master',
  chat = 'chat',
}

export type Backend = {
  /** The header that carries the signed-in user's token. */
  authHeaderName: string;
  headers: Record<string, string>;
  url: string;
};

const gateways = {
  dev: settings.GATEWAY_DEV_URL,
  staging: settings.GATEWAY_STAGING_URL,
  master: settings.GATEWAY_URL,
};

export const GRAPH_ENPOINT_URL =
  settings.API_URL === 'staging' || settings.API_URL === 'dev' ? gateways[settings.API_URL] : gateways.master;

const accountService: Backend = {
  authHeaderName: 'token',
  headers: {},
  url: `${settings.ACCOUNT_URL}/graphql`,
};

export const backendHosts: Record<HostsName, Backend> = {
  [HostsName.marketplace]: {
    authHeaderName: 'auth',
    headers: { origin: settings.TRENDS_ORIGIN },
    url: `${settings.BUSINESS_URL}/graphql`,
  },
  [HostsName.default]: { authHeaderName: 'token', headers: {}, url: `${settings.CONTENT_URL}/new_graphql` },
  [HostsName.chat]: accountService,
  [HostsName.master]: { authHeaderName: 'token', headers: {}, url: GRAPH_ENPOINT_URL },
  [HostsName.zidaveZa]: accountService,
};

// Other services

export const fileUploadOrvanimediaUrl = `${settings.MEDIA_URL}/upload/`;
export const socketUrl = `${settings.ACCOUNT_URL}/chat/socket`;
export const BUSINESS_URL = `${settings.BUSINESS_URL}/`;
/** Links to these hosts leave the app at once. */
export const ownServiceDomains = [settings.OWN_SERVICE_HOST];

export const SUPPORTED_LANGS = ['ru', 'ro'];
export const CONTENT_PROJECT_ID = settings.CONTENT_PROJECT_ID;
export const NOTIFICATIONS_CONFIG = {
  appId: settings.NOTIFICATIONS_APP_ID,
  projectId: CONTENT_PROJECT_ID,
  ignoreUserToken: false,
};
export const OAUTH_CONFIG = { facebook: { appId: settings.FACEBOOK_APP_ID } };
export const SENTRY_DSN = settings.ERROR_REPORTS_DSN;
export const supportPhone = settings.SUPPORT_PHONE;
export const supportPhoneDisplay = showPhone(supportPhone);

export const PROJECT_ID = '00000000-0000-0000-0000-000000000005';
export const PARENT_PROJECT_ID = '00000000-0000-0000-0000-555555555555';
/** A blog item is asked for by its id only when the given text has this length. */
export const DEFAULT_CONTENT_ID_LENGTH = 36;

/** Typed into the home search, opens the endpoint settings. */
export const ENDPOINT_CONFIGURATION_KEYWORD = '#tweakhost';

export enum RemoteConfig {
  STORIES = 'stories',
  SUPER_APP = 'show_super_app',
  MARKETPLACE_BANNERS = 'marketplace_banners',
}

// Pictures: each prefix takes a file name, the resizing ones an address without its scheme

const ownPictures = `${settings.MEDIA_URL}/${settings.MEDIA_FOLDER}`;

export const AVATAR_URI_PATH = `${settings.MEDIA_URL}/${settings.MEDIA_AVATARS_FOLDER}/avatars/200x200/`;
export const AVATAR_NO_IMAGE_FILENAME = '00000000-0000-0000-0000-000000000000.png';
export const IMAGE_URI_PATH = `${ownPictures}/BoardImages/320x240/`;
export const GALLERY_URI_PATH = `${ownPictures}/BoardImages/640x480/`;
export const UPLOAD_URI_PATH = `${ownPictures}/BoardImages/900x900/`;
export const SIMPLE_URI_PATH = UPLOAD_URI_PATH.replace(/^https?:\/\//, '');
export const EMPTY_LOGO_PATH = `${IMAGE_URI_PATH}noimage.gif`;
export const COMPANY_LOGO_URI_PATH = `${settings.MEDIA_URL}/${settings.MEDIA_COMPANY_LOGOS_FOLDER}/360x200/`;
export const COVER_URI_PATH = `${settings.MEDIA_URL}/content/cover/740x274/`;
export const ICONS_URI_PATH = `${settings.MEDIA_URL}/icons/`;
export const THUMBNAIL_CHAT_PATH = `${settings.MEDIA_URL}/chat/thumbnail/`;
export const THUMBOR_SMALL_PATH = `${settings.MEDIA_URL}/thumbor/320x0/`;
export const THUMBOR_URL_PATH = `${settings.MEDIA_URL}/thumbor/filters:format(jpg)/`;

/** Capture group 8 is the video's id. */
export const RegExVideoId =
  /^.*((youtu.be\/|vimeo.com\/)|(v\/)|(\/u\/\w\/)|(channels\/)|(embed\/)|(watch\?))\??v?=?([^#&?]*).*/;

// Limits and defaults

export const DEFAULT_PAGE_SIZE = 20;
export const COUNTERS_FETCH_INTERVAL = 30_000;
export const MAX_MESSAGE_LENGTH_CHARACTERS = 1000;
export const IMAGE_UPLOAD_LIBRARY_LIMIT = 10;
/** Pictures shown in full when the seller has no business plan; the rest are blurred or cut off. */
export const MAX_FREE_IMAGES = 10;
export const DEFAULT_BLUR_RADIUS = 10;
export const CONNECTED_ACCOUNTS_MAX_AMOUNT = 5;
export const DISTANCE_TO_REFRESH = 600;
export const ONE_DAY_IN_MINUTES = 1440;
/** The author option that stands for an agency in real-estate adverts. */
export const REAL_ESTATE_AUTHOR_AGENCY_ID = 18894;
/** Seconds since 1970, shown for a chat message without a time. */
export const defaultTime = 11555222;
/** The cache appends further chunks of promoted adverts only when their `index` contains this. */
export const BOOSTER_CACHEABLE_INDEX = 'cacheable_sufix+';

// Map: longitude first in every pair

export const CHISINAU_CENTER_COORDINATE: [number, number] = [28.83368, 47.02301];
export const MAX_BOUNDS: { ne: [number, number]; sw: [number, number] } = { ne: [32, 49], sw: [24, 45] };
export const MAP_MIN_ZOOM = 7;
export const MAP_MAX_ZOOM = 19;
export const MAP_CAMERA_DEFAULTS = {
  centerCoordinate: CHISINAU_CENTER_COORDINATE,
  zoomLevel: 7,
  bounds: MAX_BOUNDS,
};
export const INITIAL_MAP_POLYGON = {
  points: [
    { lng: 27.75701685427947, lat: 48.40943796400782 },
    { lng: 29.899350817697552, lat: 48.40943796400782 },
    { lng: 29.899350817697552, lat: 45.78123619610122 },
    { lng: 27.75701685427947, lat: 45.78123619610122 },
  ],
};

// Chat

export enum WebSocketState {
  CONNECTING,
  OPEN,
  CLOSING,
  CLOSED,
}

export enum WebSocketCloseEventCode {
  PROTOCOL_ERROR = 1002,
  ABNORMAL_CLOSURE = 1006,
}

/** After a close with one of these the chat waits before it connects again. */
export const abnormalClosureCodes = [
  WebSocketCloseEventCode.PROTOCOL_ERROR,
  WebSocketCloseEventCode.ABNORMAL_CLOSURE,
];

export enum CallStatus {
  MISSED = 'missed',
  FINISHED = 'finished',
  CANCELED = 'canceled',
}

// Storage keys: the first three in the secure store, the others in plain storage

export const THEME_STORAGE_KEY = 'USER_DEFINED_THEME';
export const LIST_VIEW_TYPE_STORAGE_KEY = 'USER_LIST_VIEW_TYPE_HORIZONTAL';
export const WORK_VIEW_TYPE_STORAGE_KEY = 'USER_WORK_VIEW_TYPE_HORIZONTAL';

/** The phone's id for people who aren't signed in. */
export const USER_TRACKING_ID_KEY = 'UserTrackingId';

export enum VersionsTypes {
  CURRENT = '@app_current_version',
  LATEST = '@app_latest_version',
  SKIPPED = '@app_skipped_version',
}

/** The free publication package, first in every package list. */
export const basicPackage = {
  alias: PackageAlias.PackageAliasBasic,
  state: Ad_ProductState.AdProductStateActive,
  description: '',
  price: 0,
  id: BASIC_PACKAGE_ID,
  duration: 30,
};
