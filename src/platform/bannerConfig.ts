import { settings } from './settings';

export type BannerConfig = {
  zoneId: string;
  /** The banner loads as soon as it is placed. */
  loadMode: 'automatically';
  width: number;
  height: number;
  /** What may come, as pairs of width and height. */
  sizes: readonly (readonly [number, number])[];
};

export const bannerAddress = ({ zoneId, sizes }: BannerConfig) =>
  `${settings.AD_NETWORK_URL}/${encodeURIComponent(zoneId)}?sizes=${sizes.map((size) => size.join('x')).join()}`;
