import type { AdvertSmallFragmentFragment } from '@/graphql/generated';

type Advert = AdvertSmallFragmentFragment;

export type ProfileRow = {
  ad: Advert;
  isPromoted: boolean;
  /** Its place among the promoted adverts, or among the others. */
  index: number;
};

/**
 * Each advert once, the promoted ones first. Those that came late follow the `shownBefore` adverts that were in sight by
 * then: above, they would push them away from under a finger.
 */
export function profileRows(
  adverts: readonly Advert[],
  promoted: readonly Advert[],
  shownBefore: number,
): ProfileRow[] {
  const known = new Set<string>();
  const unknown = (ads: readonly Advert[]) => ads.filter(({ id }) => !known.has(id) && known.add(id));
  const first = unknown(adverts.slice(0, shownBefore));
  const promotedRows = unknown(promoted).map((ad, index) => ({ ad, index, isPromoted: true }));
  // adverts move on to the next page while somebody reads
  const others = [...first, ...unknown(adverts.slice(shownBefore))];
  const rows = others.map((ad, index) => ({ ad, index, isPromoted: false }));
  return [...rows.slice(0, first.length), ...promotedRows, ...rows.slice(first.length)];
}
