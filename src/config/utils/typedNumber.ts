/**
 * Digits in groups of three, as in "1.250" or "1,250,000". With two marks or more only the last group needs three digits,
 * since the user may be changing one of the others.
 */
const THOUSANDS = /^(\d{1,3}([.,])\d{3}(\2\d{3})*|\d+([.,])\d+(\4\d+)*\4\d{3})(?!\d)/;

const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * The part of a typed or pasted text that a number's field keeps: "6 272" of "6 272 MDL". In a field with decimals a single
 * mark is the decimal mark: only numbers with two, as "1.250,50" and "1.250.000", have thousands.
 */
export function typedPart(text: string, decimals = 0) {
  const number = text.slice(Math.max(0, text.search(/[-\d.,]/)));
  const thousands = number.match(THOUSANDS)?.[0] ?? '';
  const hasTwoMarks = /[.,].*[.,]/.test(number.slice(0, thousands.length + 1));
  const plain = decimals && hasTwoMarks ? digitsOf(thousands) + number.slice(thousands.length) : number;
  const pattern = decimals ? `^[\\d\\s]*([.,]\\d{0,${decimals}})?` : '^\\d[\\d\\s.,]*';
  return (plain.match(pattern)?.[0] ?? '').replace(/^0+(?=\d)/, '');
}

/** Reads "5 000" and "5.000" as five thousand. In a whole number, any other mark starts decimals, which are ignored. */
export function readTypedNumber(text: string, decimals = 0) {
  const typed = typedPart(text, decimals).replace(/\s/g, '');
  if (!/\d/.test(typed)) return undefined;
  if (decimals) return Number(typed.replace(',', '.'));
  const thousands = typed.match(THOUSANDS)?.[0];
  return Number.parseInt(thousands ? digitsOf(thousands) : typed, 10);
}

/**
 * Whether a typed digit would turn thousands into decimals, as from "5.000" to "5.0000". The user may mean 5 or 50 000, so
 * the field ignores the digit.
 */
export function breaksThousands(before: string, text: string) {
  const isWhole = (typed: string) => digitsOf(typed) === String(readTypedNumber(typed));
  const isOneMore = digitsOf(text).length === digitsOf(before).length + 1;
  return /[.,].*\d$/.test(before) && isWhole(before) && isOneMore && !isWhole(text);
}

/** The zeros that stay when the first digit of "1000" is deleted: another digit may be typed in its place. */
export const zerosLeftOf = (before: string, text: string) =>
  text.length < before.length ? (text.trim().match(/^0+(?=\d)/)?.[0] ?? '') : '';
