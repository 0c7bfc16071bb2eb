import { addDays } from 'date-fns';
import { PackageTypeByAlias } from '@/config/adverts';
import { Ad_ProductState, type PackageAlias } from '@/config/schemaTypes';
import type { TextKey } from '@/i18n/textOf';

type OwnPackage = {
  name?: PackageAlias | null;
  state?: Ad_ProductState | null;
  /** Seconds since 1970. */
  startedAt?: number | string | null;
  /** Days. */
  duration?: number | null;
};

export const isPackageActive = (own?: OwnPackage | null) =>
  own?.state === Ad_ProductState.AdProductStateActive;

/** In milliseconds since 1970; 0 for one that isn't active. */
export const endOf = (own?: OwnPackage | null) =>
  own && isPackageActive(own) ? addDays(Number(own.startedAt) * 1000, own.duration ?? 0).getTime() : 0;

/** What an advert's history says of it, too. */
export const packageNews = (event: 'buy' | 'cancel' | 'expire', alias?: PackageAlias | null) =>
  `event_${event}_ad_package_${(alias && PackageTypeByAlias[alias]) || 'lite'}` as TextKey;
