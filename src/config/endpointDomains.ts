import { settings } from '@/platform/settings';

/** The two hosts of the REST endpoints. Developers can replace them while the app runs. */
export enum DomainNamesEnum {
  API_TAVLO = 'api_tavlo',
  TOPBAR = 'topbar',
}

export type EndpointsDomains = Record<DomainNamesEnum, string>;

export const DefaultEndpointsDomains: EndpointsDomains = {
  [DomainNamesEnum.API_TAVLO]: settings.SITE_URL,
  [DomainNamesEnum.TOPBAR]: settings.ACCOUNT_URL,
};
