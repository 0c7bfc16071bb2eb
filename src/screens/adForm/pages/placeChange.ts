let latestChange = 0;

/**
 * Call it when a town, a street or a point of the map is chosen. Returns a check for the answer of the look-up: is this
 * still the latest choice? The answer may arrive after the page has closed.
 */
export function beginPlaceChange() {
  latestChange += 1;
  const change = latestChange;
  return () => change === latestChange;
}
