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

/** Milliseconds since 1970; 0 without an active package. */
export const packageEndTime = (own?: OwnPackage | null) =>
  own && isPackageActive(own) ? addDays(Number(own.startedAt) * 1000, own.duration ?? 0).getTime() : 0;

/** The text of a package's event, the same as in the advert's history. */
export const packageEventText = (event: 'buy' | 'cancel' | 'expire', alias?: PackageAlias | null) =>
  `event_${event}_ad_package_${(alias && PackageTypeByAlias[alias]) || 'lite'}` as TextKey;
