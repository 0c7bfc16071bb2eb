import type { PostProcessorModule } from 'i18next';

const INTERVAL = /\((\d+)(?:-(\d+|inf))?\)\[([^\]]*)\];/g;

/** Russian has a part, "12.5 лея", take the word of a few. */
const A_FEW = 2;

/** Picks the word for a number out of a text like "(0)[lei];(1)[leu];(2-inf)[lei];". */
export function pickInterval(text: string, number: number): string {
  const count = Number.isInteger(number) ? number : A_FEW;
  const intervals = [...text.matchAll(INTERVAL)];
  const match = intervals.find(([, from, to = from]) => {
    return count >= Number(from) && (to === 'inf' || count <= Number(to));
  });

  // a gap between the ranges still needs a word
  return (match ?? intervals.at(-1))?.[3] ?? text;
}

/** The count that picks the word for a number: 21 takes the singular, 12 keeps a plural of its own. */
export const getNumberIntervalCount = (n: number) => (n % 100 <= 14 ? n % 100 : n % 10);

export const intervalPostProcessor: PostProcessorModule = {
  type: 'postProcessor',
  name: 'interval',
  process: (value, _key, options) => pickInterval(value, Number(options.count)),
};
