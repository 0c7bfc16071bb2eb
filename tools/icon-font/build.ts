// Builds the icon font, the Fontello document that describes it, and the app's table of its characters. After a change
// to `pictures.ts` run `npx tsx tools/icon-font/build.ts`.
import { createHash } from 'node:crypto';
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';
import { categoryPictures, pictures } from './pictures.ts';

const EM = 1000;
const ASCENT = 850;
const FIRST_CODE = 59648;
/**
 * Leaves 120 codes for the first table; with more pictures, its codes would run into those of the
 * categories.
 */
const FIRST_CATEGORY_CODE = 59768;
const PICTURE_SIZE = 256;
// filled icons of the set are smaller than outlined ones, by half a stroke on each side
const FILLED_SCALE = 216 / 208;

const fromRoot = (path: string) => fileURLToPath(new URL(`../../${path}`, import.meta.url));
const iconSet = 'node_modules/@phosphor-icons/core';

/**
 * Maps a picture's name to its file: `own/` stands for drawings in this folder, `heart-fill` leads
 * to the filled set, and `heart` to `bold/heart-bold.svg`.
 */
const fileOf = (picture: string) => {
  if (picture.startsWith('own/')) return `tools/icon-font/${picture}.svg`;
  if (picture.endsWith('-fill')) return `${iconSet}/assets/fill/${picture}.svg`;
  return `${iconSet}/assets/bold/${picture}-bold.svg`;
};

const outline = (picture: string) => {
  const svg = readFileSync(fromRoot(fileOf(picture)), 'utf8');
  // Joins all paths of a picture into one, since a glyph has a single outline. The pattern needs
  // `d` as the first attribute.
  const path = [...svg.matchAll(/<path d="([^"]+)"/g)].map((match) => match[1]).join('');
  const middle = PICTURE_SIZE / 2;
  // Moves the centre to the origin before scaling, so that filled pictures grow evenly to all
  // sides. The factor is 1000 / 256 = 3.90625, for filled ones about 4.06; an outlined picture's
  // corner at 0 goes to -128, -500 and back to 0.
  return svgpath(path)
    .translate(-middle, -middle)
    .scale((EM / PICTURE_SIZE) * (picture.endsWith('-fill') ? FILLED_SCALE : 1))
    .translate(EM / 2, EM / 2)
    .rel()
    .round(1)
    .toString();
};

/**
 * Codes follow the order of the table, so a picture added in the middle shifts the codes of all
 * later ones. The font and the table of characters must therefore come from the same run.
 */
const glyphRecords = (table: Record<string, string>, firstCode: number) =>
  Object.entries(table).map(([name, picture], index) => ({
    uid: createHash('md5').update(name).digest('hex'),
    css: name,
    code: firstCode + index,
    src: 'custom_icons',
    selected: true,
    svg: { path: outline(picture), width: EM },
    search: [name],
  }));

const font = {
  name: 'font',
  css_prefix_text: 'icon-',
  css_use_suffix: false,
  hinting: true,
  units_per_em: EM,
  ascent: ASCENT,
  glyphs: [...glyphRecords(pictures, FIRST_CODE), ...glyphRecords(categoryPictures, FIRST_CATEGORY_CODE)],
};

/**
 * Ascent and descent add up to one em: 850 above the baseline and 150 below.
 */
const svgFont = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="font" horiz-adv-x="${EM}">
<font-face font-family="font" units-per-em="${EM}" ascent="${ASCENT}" descent="${ASCENT - EM}"/>
${font.glyphs
  .map(
    ({ css, code, svg }) => `<glyph glyph-name="${css}" unicode="&#${code};"><path d="${svg.path}"/></glyph>`,
  )
  .join('\n')}
</font></defs></svg>`;

// The fixed time stamp keeps the font file the same when the pictures haven't changed.
writeFileSync(
  fromRoot('assets/fonts/font.ttf'),
  svg2ttf(svgFont, { ts: 0, description: 'Icons', url: '' }).buffer,
);
writeFileSync(fromRoot('assets/fonts/font.json'), `${JSON.stringify(font, null, 2)}\n`);

const characters = font.glyphs.map(({ css, code }) => {
  // A name with a hyphen isn't a valid bare key, so it gets quotes.
  const name = /^\w+$/.test(css) ? css : `'${css}'`;
  return `  ${name}: '\\u${code.toString(16).toUpperCase()}',\n`;
});
// `IconName` is derived from the table, so a removed picture turns up as a type error where its
// name is used.
writeFileSync(
  fromRoot('src/components/iconName.ts'),
  `// written by tools/icon-font/build.ts
export const iconCharacters = {
${characters.join('')}};

export type IconName = keyof typeof iconCharacters;
`,
);

copyFileSync(fromRoot(`${iconSet}/LICENSE`), fromRoot('assets/fonts/font-LICENSE.txt'));
