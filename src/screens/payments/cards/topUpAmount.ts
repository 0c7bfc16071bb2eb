/** In lei. */
export const MIN_AMOUNT = 10;

const SUM = /^\d*(?:\.\d{0,2})?$/;

/** What the field shows after this was typed or pasted into it; nothing when it is no sum. */
export function typedSum(text: string) {
  const sum = text.trim().replace(',', '.');
  if (!SUM.test(sum)) return undefined;
  const [, whole = '', rest = ''] = /^0*(\d*)(.*)$/.exec(sum) ?? [];
  return `${whole || 0}${rest}`;
}

// one way to read each text: with two, a long one would take seconds a letter
const EMAIL = /^[a-z0-9_-]+(?:[a-z0-9_]|(?:\.[a-z0-9_]+)+)@[a-z0-9.]*\.[a-z]{2,5}$/;

export const isReceiptEmail = (email: string) => EMAIL.test(email);
