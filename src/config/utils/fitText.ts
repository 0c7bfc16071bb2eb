/**
 * A one-line field's text after a change, for a field that takes `maxLength` characters. The input's own `maxLength`
 * would count the blanks around a pasted text, and cut its last characters.
 */
export function fitText(text: string, maxLength: number, previous = '') {
  if (text.length <= maxLength) return text;
  const trimmed = text.trim();
  const surplus = trimmed.length - maxLength;
  if (surplus <= 0) return trimmed;

  // cut what was typed or pasted, not the text after the cursor
  const end = trimmed.length - sameEnding(trimmed, previous);
  return trimmed.slice(0, Math.max(0, end - surplus)) + trimmed.slice(end);
}

function sameEnding(one: string, other: string) {
  let length = 0;
  while (length < other.length && one.at(-1 - length) === other.at(-1 - length)) length += 1;
  return length;
}
