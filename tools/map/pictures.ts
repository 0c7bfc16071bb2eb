// Draws the bitmaps of the map's markers and buttons for each screen density: `npx tsx tools/map/pictures.ts`.
import sharp from 'sharp';

/**
 * Sizes are in points at density 1 and double as the units of the SVG's viewBox, so one drawing
 * unit is one point.
 */
type Bubble = { width: number; height: number; color: string };

/** A rounded box with a pointer at its lower edge, which marks the place. */
const bubble = ({ width, height, color }: Bubble) => {
  // The lowest 8 units are kept for the pointer. A bubble of 44 x 51 gets a body of 43 and a
  // radius of 20.5, half the box's drawn height of 41, so its sides are fully round; one of 104 x
  // 42 gets 34 and 16.
  const [body, middle, radius] = [height - 8, width / 2, Math.min(width, height - 8) / 2 - 1];
  // The order of the shapes matters: the box covers the top of the outlined pointer, then the last
  // path, without an outline, paints over the white border between them so that both look like one
  // shape.
  return `
    <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
      <g fill="${color}" stroke="white" stroke-width="2" stroke-linejoin="round">
        <path d="M${middle - 7} ${body - 4} L${middle} ${height - 1.5} L${middle + 7} ${body - 4} Z"/>
        <rect x="1" y="1" width="${width - 2}" height="${body - 2}" rx="${radius}"/>
      </g>
      <path d="M${middle - 6} ${body - 4} L${middle} ${height - 3} L${middle + 6} ${body - 4} Z" fill="${color}"/>
    </svg>`;
};

// the map's layer places its texts in the middle of bubbles of these sizes
const small = { width: 44, height: 51 };
const large = { width: 104, height: 42 };
const blue = '#3B75FF';
const orange = '#FF7B28';

/**
 * The tip is at the bottom centre, at 18, 45.
 */
const pin = `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36 46">
    <path d="M18 45 C18 45 34 28 34 17.5 A16 16 0 0 0 2 17.5 C2 28 18 45 18 45 Z"
      fill="${blue}" stroke="white" stroke-width="2"/>
    <circle cx="18" cy="17.5" r="6" fill="white"/>
  </svg>`;

/**
 * Both map previews share this curve, so the river runs through the same place in each. It starts
 * and ends outside the 48 units, which hides the ends of the line.
 */
const river = 'M-4 34 C10 24 16 40 28 30 S42 14 52 18';

const streetMap = `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48">
    <rect width="48" height="48" fill="#F3EFE6"/>
    <path d="M30 30 h18 v18 h-22 z" fill="#CFE7C0"/>
    <path d="${river}" fill="none" stroke="#A9D3F0" stroke-width="6"/>
    <g fill="none" stroke="white" stroke-width="4">
      <path d="M14 0 L20 48 M0 14 L48 6 M34 0 L38 48"/>
    </g>
    <path d="M0 22 L48 40" fill="none" stroke="#F8C967" stroke-width="4"/>
  </svg>`;

const satellitePicture = `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48">
    <rect width="48" height="48" fill="#4F6B3C"/>
    <path d="M0 0 h20 l-4 16 L0 20 z" fill="#7C8A4A"/>
    <path d="M22 0 h26 v14 l-28 4 z" fill="#3E5A34"/>
    <path d="M30 30 l18 -6 v24 h-24 z" fill="#8C7B4E"/>
    <path d="${river}" fill="none" stroke="#2F4F5E" stroke-width="6"/>
    <path d="M0 22 L48 40" fill="none" stroke="#B9B4A4" stroke-width="2"/>
    <g fill="#C9C2B4"><path d="M6 24 h5 v4 h-5 z M13 38 h6 v4 h-6 z M26 20 h4 v5 h-4 z M36 34 h5 v4 h-5 z"/></g>
  </svg>`;

/**
 * Each key becomes a file name. Width and height must keep the proportions of the drawing's
 * viewBox, because sharp crops what doesn't fit.
 */
const pictures = {
  'bubble-blue-s': { ...small, svg: bubble({ ...small, color: blue }) },
  'bubble-blue-l': { ...large, svg: bubble({ ...large, color: blue }) },
  'bubble-orange-s': { ...small, svg: bubble({ ...small, color: orange }) },
  'bubble-orange-l': { ...large, svg: bubble({ ...large, color: orange }) },
  pin: { width: 36, height: 46, svg: pin },
  'view-type-map': { width: 48, height: 48, svg: streetMap },
  'view-type-satellite': { width: 48, height: 48, svg: satellitePicture },
};

for (const [name, { width, height, svg }] of Object.entries(pictures)) {
  for (const density of [1, 2, 3]) {
    // At 72 dpi one SVG unit is one pixel, so this draws at twice the needed size and then scales
    // down for smoother edges: the pin at density 3 is drawn 216 pixels wide and saved with 108.
    await sharp(Buffer.from(svg), { density: 72 * density * 2 })
      .resize(width * density, height * density)
      .png({ compressionLevel: 9, palette: true })
      .toFile(`src/map/pictures/${name}${density === 1 ? '' : `@${density}x`}.png`);
  }
}
