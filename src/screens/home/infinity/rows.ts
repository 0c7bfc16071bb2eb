import type { GetInfinityScrollAdsQuery } from '@/graphql/generated';

export type NewAdvert = NonNullable<
  NonNullable<GetInfinityScrollAdsQuery['infiniteScrollAds']>['ads']
>[number];

/** Where an advert of a promoted chunk stands, which may still be on its way. */
type PromotedPlace = { chunk: number; place: number };

export type FeedRow = NewAdvert | PromotedPlace;

export const PAGE_SIZE = 8;

export const isPromotedPlace = (row: FeedRow): row is PromotedPlace => 'chunk' in row;

/** Two promoted adverts stand before each full page. */
export const feedRows = (adverts: readonly NewAdvert[], chunk: number): FeedRow[] =>
  adverts.length === PAGE_SIZE ? [{ chunk, place: 0 }, { chunk, place: 1 }, ...adverts] : [...adverts];

export const hasBooster = ({ booster }: NewAdvert) => !!booster?.enable;
