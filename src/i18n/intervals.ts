import type { PostProcessorModule } from 'i18next';

const INTERVAL = /\((\d+)(?:-(\d+|inf))?\)\[([^\]]*)\];/g;

const A_FEW = 2;
const MANY = 10;

/** The count that picks the word for a number: 21 takes the singular, 12 keeps a plural of its own. */
const getNumberIntervalCount = (n: number) => (n % 100 <= 14 ? n % 100 : n % 10);

/** Russian counts by the last digits. Romanian has one word for all from 2 on: "21 zile". */
function countIn(language: string | undefined, number: number) {
  // Russian has a part, "12.5 лея", take the word of a few
  if (!Number.isInteger(number)) return A_FEW;
  if (language !== 'ru') return number;
  return getNumberIntervalCount(number) || MANY;
}

/** The count for a number behind "from" or "to": Russian says "до 21 месяца", but "до 2 месяцев". */
export function countOfLimit(number: number, language: string) {
  if (language !== 'ru' || !Number.isInteger(number)) return number;
  return getNumberIntervalCount(number) === 1 ? A_FEW : MANY;
}

/** Picks the word for a number out of a text like "(0)[lei];(1)[leu];(2-inf)[lei];". */
export function pickInterval(text: string, number: number, language?: string): string {
  const count = countIn(language, number);
  const intervals = [...text.matchAll(INTERVAL)];
  const match =
    intervals.find(([, only, to]) => !to && Number(only) === number) ??
    intervals.find(([, from, to = from]) => count >= Number(from) && (to === 'inf' || count <= Number(to)));

  // a gap between the ranges still needs a word
  return (match ?? intervals.at(-1))?.[3] ?? text;
}

export const intervalPostProcessor: PostProcessorModule = {
  type: 'postProcessor',
  name: 'interval',
  process: (value, _key, options, { language }) =>
    pickInterval(value, Number(options.count), options.lng ?? language),
};
