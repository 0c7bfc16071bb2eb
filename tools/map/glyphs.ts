// Makes the stand-in map service's glyph files from the app's font. To add characters, list them below and run
// `npx tsx tools/map/glyphs.ts`.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findBrowser } from '../browser.ts';

const folder = 'sandbox/services/map/glyphs';

/** The fonts' names in the map's styles, and the files that stand in for them. */
const fonts = { 'Open Sans Regular': 'Onest-Regular', 'Open Sans Bold': 'Onest-Bold' };

/**
 * Both ends are included: 0x20 to 0x7e gives 95 characters.
 */
const span = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

const characters = [
  ...span(0x20, 0x7e),
  ...span(0xa0, 0xff),
  ...[...'ĂăŞşŢţȘșȚțЁё–—„”’…€\u202f'].map((letter) => letter.codePointAt(0)!),
  ...span(0x410, 0x44f),
];

/**
 * A character's distance field and measures, as they come back from the page.
 */
type Glyph = {
  id: number;
  data: number[];
  glyphWidth: number;
  glyphHeight: number;
  glyphLeft: number;
  glyphTop: number;
  glyphAdvance: number;
};

/**
 * Kept as text because it runs in the browser, where fonts can be drawn. The field is copied into
 * a plain array, so that it arrives as a list of numbers.
 */
const drawInPage = `async ({ font, characters }) => {
  const face = new FontFace('letters', 'url(data:font/ttf;base64,' + font + ')');
  document.fonts.add(await face.load());
  const pen = new TinySDF({ fontFamily: 'letters' });
  return characters.map((id) => {
    const glyph = pen.draw(String.fromCodePoint(id));
    return { ...glyph, id, data: [...glyph.data] };
  });
}`;

// Encodes the protocol buffers of glyph files.
const varint = (value: number): number[] =>
  value < 0x80 ? [value] : [(value & 0x7f) | 0x80, ...varint(value >>> 7)];
/**
 * A field's key is its number shifted by three bits, with wire type 0 for a varint: field 1 with
 * value 65 becomes 8, 65. A value of 300 takes two bytes, 172 and 2.
 */
const number = (field: number, value: number) => [...varint(field << 3), ...varint(value)];
/**
 * Zigzag coding keeps small negative values short: -1 becomes 1, 1 becomes 2, -3 becomes 5.
 */
const signed = (field: number, value: number) => number(field, value < 0 ? -2 * value - 1 : 2 * value);
/**
 * Wire type 2 puts the length before the content; it serves texts, bitmaps and nested messages
 * alike.
 */
const bytes = (field: number, value: ArrayLike<number>) => [
  ...varint((field << 3) | 2),
  ...varint(value.length),
  ...Array.from(value),
];

/** Glyph files give a glyph's top relative to this height above the baseline. */
const REFERENCE_HEIGHT = 27;

/**
 * The field numbers are fixed by the glyph format. A glyph without width, such as a space, has no
 * bitmap but still needs its advance.
 */
const encodeGlyph = ({ id, data, glyphWidth, glyphHeight, glyphLeft, glyphTop, glyphAdvance }: Glyph) => [
  ...number(1, id),
  ...(glyphWidth ? bytes(2, data) : []),
  ...number(3, glyphWidth),
  ...number(4, glyphHeight),
  ...signed(5, glyphLeft),
  ...signed(6, glyphTop - REFERENCE_HEIGHT),
  ...number(7, Math.round(glyphAdvance)),
];

/**
 * Nests three levels: the file holds one font stack, which holds its name, its range and then its
 * glyphs.
 */
const encodeRange = (name: string, range: string, glyphs: Glyph[]) =>
  Buffer.from(
    bytes(1, [
      ...bytes(1, Buffer.from(name)),
      ...bytes(2, Buffer.from(range)),
      ...glyphs.flatMap((glyph) => bytes(3, encodeGlyph(glyph))),
    ]),
  );

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();
const penSource = readFileSync('node_modules/@mapbox/tiny-sdf/index.js', 'utf8');
// A plain script can't contain `export`, and the drawing code looks for `TinySDF` among the
// globals, so the class is put on `window`.
await page.addScriptTag({
  content: penSource.replace('export default class TinySDF', 'window.TinySDF = class TinySDF'),
});

for (const [name, file] of Object.entries(fonts)) {
  const font = readFileSync(`assets/fonts/${file}.ttf`, 'base64');
  const glyphs = (await page.evaluate(`(${drawInPage})(${JSON.stringify({ font, characters })})`)) as Glyph[];
  mkdirSync(join(folder, name), { recursive: true });
  // Glyph files cover blocks of 256 codes, and just blocks with listed characters get one: 0x410
  // is 1040, which belongs to `1024-1279`.
  for (const start of new Set(characters.map((id) => id - (id % 256)))) {
    const range = `${start}-${start + 255}`;
    const inRange = glyphs.filter(({ id }) => id >= start && id < start + 256);
    writeFileSync(join(folder, name, `${range}.pbf`), encodeRange(name, range, inRange));
  }
}
await browser.close();
