import { settings } from './settings';

export type BannerConfig = {
  zoneId: string;
  /** The banner loads as soon as it is mounted. */
  loadMode: 'automatically';
  width: number;
  height: number;
  /** The accepted sizes, as pairs of width and height. */
  sizes: readonly (readonly [number, number])[];
};

export const bannerAddress = ({ zoneId, sizes }: BannerConfig) =>
  `${settings.AD_NETWORK_URL}/${encodeURIComponent(zoneId)}?sizes=${sizes.map((size) => size.join('x')).join()}`;
