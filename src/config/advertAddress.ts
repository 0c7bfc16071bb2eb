import { settings } from '@/platform/settings';

/** The address of an advert on the marketplace's site, for sharing. */
export const advertAddress = (id: string, language?: string) =>
  `https://${[settings.SITE_HOST, language, id].filter(Boolean).join('/')}`;
