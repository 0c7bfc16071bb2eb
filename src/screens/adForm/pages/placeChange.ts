let latest = 0;

/**
 * What is asked about the advert's place may be answered after the page has closed, or after another town or another
 * point of the map was chosen. Returns whether nothing newer was begun since.
 */
export function beginPlaceChange() {
  latest += 1;
  const own = latest;
  return () => own === latest;
}
