import type { GetAdsQuery } from '@/graphql/generated';

export type FoundAdvert = NonNullable<NonNullable<GetAdsQuery['searchAds']>['ads']>[number];

/** `position`, used by test identifiers and analytics, counts found and promoted adverts, but no banners. */
export type ResultRow = { position: number } & (
  | { type: 'advert'; ad: FoundAdvert }
  /** Two promoted adverts; `pair` counts from zero. */
  | { type: 'promoted'; pair: number }
  | { type: 'banner' }
);

export const PAGE_SIZE = 30;
const PAIR_SIZE = 2;
const admixerAdsInterval = 30;
const MAX_BANNERS = 4;

const isBannerDue = (position: number) =>
  position % admixerAdsInterval === 0 && position <= MAX_BANNERS * admixerAdsInterval;

/** Adds two promoted adverts after each full page, and the first few banners. */
export function resultRows(adverts: readonly FoundAdvert[]): ResultRow[] {
  const rows: ResultRow[] = [];
  let position = 0;

  adverts.forEach((ad, i) => {
    rows.push({ type: 'advert', position, ad });
    position += 1;
    const isPageFull = (i + 1) % PAGE_SIZE === 0;
    if (isBannerDue(position) && (isPageFull || i + 1 < adverts.length))
      rows.push({ type: 'banner', position });
    if (isPageFull) {
      rows.push({ type: 'promoted', position, pair: (i + 1) / PAGE_SIZE - 1 });
      position += PAIR_SIZE;
    }
  });
  return rows;
}
