import type { AdvertSmallFragmentFragment } from '@/graphql/generated';

type Advert = AdvertSmallFragmentFragment;

export type ProfileRow = {
  ad: Advert;
  isPromoted: boolean;
  /** Its position among the promoted adverts, or among the others. */
  index: number;
};

/**
 * Each advert once, the promoted ones first. If these were loaded late, they follow the `shownBefore` adverts that were
 * already shown: above them, they would move the rows under the user's finger.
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
  // new adverts may have pushed shown ones into the next page
  const others = [...first, ...unknown(adverts.slice(shownBefore))];
  const rows = others.map((ad, index) => ({ ad, index, isPromoted: false }));
  return [...rows.slice(0, first.length), ...promotedRows, ...rows.slice(first.length)];
}
