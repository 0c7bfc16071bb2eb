/*
 * Builds the service addresses from the settings once, when the module loads. A request's host
 * name picks an entry of `backendHosts`, which gives the URL, the name of the token header and any
 * fixed headers.
 */
import { settings } from '@/platform/settings';

/** An operation chooses its backend by the `host` in its variables or context. */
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

/**
 * Any value other than `staging` or `dev`, even a missing one, selects `master`.
 */
const GRAPH_ENPOINT_URL =
  settings.API_URL === 'staging' || settings.API_URL === 'dev' ? gateways[settings.API_URL] : gateways.master;

const accountService: Backend = {
  authHeaderName: 'token',
  headers: {},
  url: `${settings.ACCOUNT_URL}/graphql`,
};

/**
 * The `Record` type makes the compiler demand an entry for each host. `chat` and `zidaveZa` share
 * one object, so mutating it would affect both.
 */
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

export const fileUploadOrvanimediaUrl = `${settings.MEDIA_URL}/upload/`;
export const socketUrl = `${settings.ACCOUNT_URL}/chat/socket`;
/**
 * Already ends in a slash, so a path is appended without a leading one.
 */
export const BUSINESS_URL = `${settings.BUSINESS_URL}/`;
/** Links to these hosts open outside the app. */
export const ownServiceDomains = [settings.OWN_SERVICE_HOST];
