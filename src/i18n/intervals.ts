import type { PostProcessorModule } from 'i18next';

const INTERVAL = /\((\d+)(?:-(\d+|inf))?\)\[([^\]]*)\];/g;

const A_FEW = 2;
const MANY = 10;

/** The last digits, which decide the Russian word: 21 counts as 1, but 12 doesn't count as 2. */
const getNumberIntervalCount = (n: number) => (n % 100 <= 14 ? n % 100 : n % 10);

/** In Russian the last digits decide the word. Romanian has one word for all numbers from 2 on: "21 zile". */
function countIn(language: string | undefined, number: number) {
  // in Russian, fractions take the word of 2 to 4: "12.5 лея"
  if (!Number.isInteger(number)) return A_FEW;
  if (language !== 'ru') return number;
  return getNumberIntervalCount(number) || MANY;
}

/** The count for a number after "from" or "to": Russian says "до 21 месяца", but "до 2 месяцев". */
export function countOfLimit(number: number, language: string) {
  if (language !== 'ru' || !Number.isInteger(number)) return number;
  return getNumberIntervalCount(number) === 1 ? A_FEW : MANY;
}

/** Picks the word for a number from a text like "(0)[lei];(1)[leu];(2-inf)[lei];". */
export function pickInterval(text: string, number: number, language?: string): string {
  const count = countIn(language, number);
  const intervals = [...text.matchAll(INTERVAL)];
  const match =
    intervals.find(([, only, to]) => !to && Number(only) === number) ??
    intervals.find(([, from, to = from]) => count >= Number(from) && (to === 'inf' || count <= Number(to)));

  // a number outside all intervals takes the last word
  return (match ?? intervals.at(-1))?.[3] ?? text;
}

export const intervalPostProcessor: PostProcessorModule = {
  type: 'postProcessor',
  name: 'interval',
  process: (value, _key, options, { language }) =>
    pickInterval(value, Number(options.count), options.lng ?? language),
};
