/** Alternates promoted and recommended adverts, a promoted one first. The rest of the longer list follows. */
export function adsMixer<Entry>(boosters: readonly Entry[], recommendations: readonly Entry[]): Entry[] {
  const turns = Math.max(boosters.length, recommendations.length);
  return Array.from({ length: turns }, (_, i) => [
    ...boosters.slice(i, i + 1),
    ...recommendations.slice(i, i + 1),
  ]).flat();
}
