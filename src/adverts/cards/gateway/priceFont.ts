const FONT_SIZE = 16;
/** Two lines of this size fit into the block. */
const SMALLEST_FONT = 10;

/** An upper bound of a bold character's width, in font sizes: average widths cut "900 MDL". */
const widthOf = (character: string) => {
  if (/\s/.test(character)) return 0.29;
  if (/\p{Ll}/u.test(character)) return 0.58;
  return /[A-Z]/.test(character) ? 0.75 : 0.66;
};

/** Shrinks long prices, such as a monthly salary, or gives them two lines: a price that is cut would be wrong. */
export function priceFont(text: string, availableWidth: number) {
  const width = [...text].reduce((sum, character) => sum + widthOf(character), 0);
  const fitting = Math.min(FONT_SIZE, availableWidth / width);
  return fitting < SMALLEST_FONT ? { fontSize: SMALLEST_FONT, lineHeight: 12 } : { fontSize: fitting };
}
