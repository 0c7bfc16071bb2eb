import type { PostProcessorModule } from 'i18next';

const INTERVAL = /\((\d+)(?:-(\d+|inf))?\)\[([^\]]*)\];/g;

/** Picks the word for a count out of a text like "(0)[lei];(1)[leu];(2-inf)[lei];". */
export function pickInterval(text: string, count: number): string {
  const intervals = [...text.matchAll(INTERVAL)];
  const match = intervals.find(([, from, to = from]) => {
    return count >= Number(from) && (to === 'inf' || count <= Number(to));
  });

  // a fraction or a gap between the ranges still needs a word
  return (match ?? intervals.at(-1))?.[3] ?? text;
}

/** The count that picks the word for a number: 21 takes the singular, 12 keeps a plural of its own. */
export const getNumberIntervalCount = (n: number) => (n % 100 <= 14 ? n % 100 : n % 10);

export const intervalPostProcessor: PostProcessorModule = {
  type: 'postProcessor',
  name: 'interval',
  process: (value, _key, options) => pickInterval(value, Number(options.count)),
};
