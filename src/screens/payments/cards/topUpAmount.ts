import { typedPart, zerosLeftOf } from '@/config/utils/typedNumber';

/** In lei. */
export const MIN_AMOUNT = 10;

const MAX_LENGTH = 6;

/** The field's new text after typing or pasting. Unchanged if the text is no amount, or too long. */
export function typedSum(text: string, before: string) {
  const typed = typedPart(text, 2).replace(/\s/g, '').replace(',', '.');
  if (!typed && text.trim()) return before;
  const sum = zerosLeftOf(before, text) + (/^\d/.test(typed) ? typed : `0${typed}`);
  return sum.length > MAX_LENGTH ? before : sum;
}

// each text matches in only one way: otherwise a long text would take seconds to check
const EMAIL = /^[a-z0-9_-]+(?:[a-z0-9_]|(?:\.[a-z0-9_]+)+)@[a-z0-9.]*\.[a-z]{2,5}$/;

export const isReceiptEmail = (email: string) => EMAIL.test(email);
