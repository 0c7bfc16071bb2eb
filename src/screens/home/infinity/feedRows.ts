import type { GetInfinityScrollAdsQuery } from '@/graphql/generated';

export type NewAdvert = NonNullable<
  NonNullable<GetInfinityScrollAdsQuery['infiniteScrollAds']>['ads']
>[number];

/** The place of a promoted advert, by its chunk, which may still be loading. */
type PromotedPlace = { chunk: number; place: number };

export type FeedRow = NewAdvert | PromotedPlace;

export const PAGE_SIZE = 8;

export const isPromotedPlace = (row: FeedRow): row is PromotedPlace => 'chunk' in row;

/** Puts two promoted adverts before a full page. */
export const feedRows = (adverts: readonly NewAdvert[], chunk: number): FeedRow[] =>
  adverts.length === PAGE_SIZE ? [{ chunk, place: 0 }, { chunk, place: 1 }, ...adverts] : [...adverts];

export const hasBooster = ({ booster }: NewAdvert) => !!booster?.enable;
