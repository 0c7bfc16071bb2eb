/** One of each in turn, a promoted one first; then what is left of the longer list. */
export function adsMixer<Entry>(boosters: readonly Entry[], recommendations: readonly Entry[]): Entry[] {
  const turns = Math.max(boosters.length, recommendations.length);
  return Array.from({ length: turns }, (_, i) => [
    ...boosters.slice(i, i + 1),
    ...recommendations.slice(i, i + 1),
  ]).flat();
}
