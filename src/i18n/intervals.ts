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

export const intervalPostProcessor: PostProcessorModule = {
  type: 'postProcessor',
  name: 'interval',
  process: (value, _key, options) => pickInterval(value, Number(options.count)),
};
