/**
 * The part of a typed or pasted text that a number's field keeps: of "6 272 MDL" all but the currency.
 * Where decimals are taken, the first mark is the decimal one.
 */
export function typedPart(text: string, decimals = 0) {
  const number = text.slice(Math.max(0, text.search(/[-\d.,]/)));
  const pattern = decimals ? `^[\\d\\s]*([.,]\\d{0,${decimals}})?` : '^\\d[\\d\\s.,]*';
  return (number.match(pattern)?.[0] ?? '').replace(/^0+(?=\d)/, '');
}

/** "5 000" and "5.000" are five thousand; in a whole number any other mark begins what isn't counted. */
export function readTypedNumber(text: string, decimals = 0) {
  const typed = typedPart(text, decimals).replace(/\s/g, '');
  if (!/\d/.test(typed)) return undefined;
  if (decimals) return Number(typed.replace(',', '.'));
  const thousands = typed.match(/^\d{1,3}([.,])\d{3}(\1\d{3})*(?!\d)/)?.[0];
  return Number.parseInt(thousands?.replace(/\D/g, '') ?? typed, 10);
}

/** Whether a whole number's text has a mark behind which nothing counts, or not yet. */
export const isUncounted = (typed: string) =>
  /[.,]$/.test(typed) || (/[.,]/.test(typed) && typed.replace(/\D/g, '') !== String(readTypedNumber(typed)));
