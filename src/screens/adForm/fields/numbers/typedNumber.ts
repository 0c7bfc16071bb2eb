/** What a number's box keeps of a typed text; undefined leaves it as it was. */
export function readTyped(text: string, { isFloat, max }: { isFloat: boolean; max: number }) {
  if (text === '0') return undefined;
  // prices are copied as "3 500"
  const typed = text.replace(/\s/g, '');
  const kept = isFloat ? withOneDecimal(typed.replace(',', '.')) : withoutGroups(typed);
  const number = Number(kept);

  if (Number.isNaN(number) || number < 0) return undefined;
  if (number > max) return max;
  // as a number "12." would lose its dot under the typing finger
  return isFloat ? kept : Math.trunc(number);
}

/** "3.500" is three and a half thousand, not three. */
const withoutGroups = (text: string) => text.replace(/[.,](?=\d{3}(\D|$))/g, '');

function withOneDecimal(text: string) {
  const [whole, decimals = ''] = text.split('.');
  return decimals.length > 1 ? `${whole}.${decimals[0]}` : text;
}

/** Zero is an empty box, as is whatever isn't a number. */
export const shownNumber = (value?: number | string | null) =>
  value && Number(value) >= 0 ? String(value) : '';
