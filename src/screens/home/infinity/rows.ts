import type { GetInfinityScrollAdsQuery } from '@/graphql/generated';
import { isOfType } from '../isOfType';

// A full page of 8 adverts is stored behind two placeholder rows, which promoted adverts fill.

export type NewAdvert = NonNullable<
  NonNullable<GetInfinityScrollAdsQuery['infiniteScrollAds']>['ads']
>[number];

export const PAGE_SIZE = 8;
const STORED_PAGE_SIZE = PAGE_SIZE + 2;

/**
 * How many adverts the server has sent. The rows can't be told apart by their types: a promoted advert that is also
 * listed shares its cache entry.
 */
export const sentAdverts = (rows: number) =>
  PAGE_SIZE * Math.floor(rows / STORED_PAGE_SIZE) + (rows % STORED_PAGE_SIZE);

export const isPlaceholder = (row: NewAdvert | undefined) => isOfType('Ads_Placeholder', row);

/** The cache keeps only the type name of a filled row's `booster`; adverts with a booster of their own say so. */
export const isPromoted = ({ booster }: NewAdvert) => !!booster?.enable || isOfType('Booster', booster);

const filledBooster = { __typename: 'Booster', enable: true } as unknown as NewAdvert['booster'];

/** Gives each pair of placeholders the promoted adverts; rows that were filled before keep what they have. */
export const fillPlaceholders = (rows: readonly NewAdvert[], promoted: readonly { ad: NewAdvert | null }[]) =>
  rows.map((row, i) => {
    if (!isPlaceholder(row)) return row;
    const ad = promoted[isPlaceholder(rows[i - 1]) ? 1 : 0]?.ad;
    return ad ? { ...ad, booster: filledBooster } : row;
  });
