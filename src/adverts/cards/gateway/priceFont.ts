const FONT_SIZE = 16;
/** Of this size two lines have room in the block. */
const SMALLEST_FONT = 10;

/** At least as much as a character of the bold font takes, in font sizes: on an average "900 MDL" came out cut. */
const widthOf = (character: string) => {
  if (/\s/.test(character)) return 0.29;
  if (/\p{Ll}/u.test(character)) return 0.58;
  return /[A-Z]/.test(character) ? 0.75 : 0.66;
};

/** A salary, "from … a month", is too long for some cards, and without its end it would be wrong. */
export function priceFont(text: string, room: number) {
  const width = [...text].reduce((sum, character) => sum + widthOf(character), 0);
  const fitting = Math.min(FONT_SIZE, room / width);
  return fitting < SMALLEST_FONT ? { fontSize: SMALLEST_FONT, lineHeight: 12 } : { fontSize: fitting };
}
