import { settings } from '@/platform/settings';

/** An advert's page on the marketplace site, for people who have no app. */
export const advertAddress = (id: string, language?: string) =>
  `https://${[settings.SITE_HOST, language, id].filter(Boolean).join('/')}`;
