import { typedPart } from '@/config/utils/typedNumber';

/** In lei. */
export const MIN_AMOUNT = 10;

/** What the field shows after this was typed or pasted into it; nothing when it is no sum. */
export function typedSum(text: string) {
  const sum = typedPart(text, 2).replace(/\s/g, '').replace(',', '.');
  if (!sum && text.trim()) return undefined;
  return /^\d/.test(sum) ? sum : `0${sum}`;
}

// one way to read each text: with two, a long one would take seconds a letter
const EMAIL = /^[a-z0-9_-]+(?:[a-z0-9_]|(?:\.[a-z0-9_]+)+)@[a-z0-9.]*\.[a-z]{2,5}$/;

export const isReceiptEmail = (email: string) => EMAIL.test(email);
