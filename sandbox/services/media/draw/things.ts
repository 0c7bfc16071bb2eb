/*
 * Draws small goods, a television, pets and produce as SVG strings on the same 640 by 480 space as
 * the backdrops. Shapes are listed back to front, so a part is hidden by moving it earlier in its
 * string. Coordinates are mostly fixed; the paint supplies the colours, and its shared generator
 * decides details that must match across an advert's photos.
 */
import { circle, ellipse, line, type Paint, path, rect, shadow } from './paint.ts';

export function phone({ main, dark, light, accent, same }: Paint) {
  // Three columns and four rows: index 7 is column 1, row 2, at (378, 230). Indexes 0, 4 and 8
  // take the accent, which makes a diagonal.
  const icons = Array.from({ length: 12 }, (_, i) =>
    rect(
      340 + (i % 3) * 38,
      150 + Math.floor(i / 3) * 40,
      26,
      26,
      i % 4 === 0 ? accent : 'rgb(255 255 255 / 0.75)',
      7,
    ),
  ).join('');
  const lenses =
    circle(222, 138, 15, '#1d2126') +
    circle(222, 176, 15, '#1d2126') +
    (same.chance(0.5) ? circle(256, 157, 15, '#1d2126') : '');
  // The back view comes first and the front view covers its right edge, from 318 to 330.
  return `${shadow(320, 398, 170)}${rect(180, 90, 150, 304, dark, 24)}${rect(184, 94, 142, 296, main, 22)}${rect(196, 108, 86, 98, light, 20)}${lenses}${rect(318, 90, 150, 304, '#1b1e23', 24)}${rect(326, 98, 134, 288, accent, 18)}${rect(326, 98, 134, 160, main, 18)}${icons}${rect(370, 106, 46, 10, '#1b1e23', 5)}`;
}

/**
 * The hills in the picture start at 172, end at 468 and close at 330, exactly the edges of the
 * screen; resize both together.
 */
export const laptop = ({ main, accent }: Paint) =>
  `${shadow(320, 384, 240)}${rect(162, 128, 316, 212, '#2b3036', 12)}${rect(172, 138, 296, 192, main)}${path('M172 330 L300 210 L372 280 L420 236 L468 290 V330Z', accent)}${circle(410, 184, 20, '#fff4c9')}${path('M122 340 H518 L540 372 H100Z', '#c8cdd3')}${rect(270, 346, 100, 10, '#aab1b9', 3)}`;

/**
 * The stand reaches 2 units into the cabinet, so no gap opens between them when the drawing is
 * scaled.
 */
export const tv = ({ main, accent }: Paint) =>
  `${rect(130, 352, 380, 46, '#8a6b4d', 6)}${rect(120, 122, 400, 220, '#1d2126', 8)}${rect(130, 132, 380, 200, main)}${path('M130 332 Q230 220 330 290 T510 250 V332Z', accent)}${rect(290, 342, 60, 12, '#1d2126')}`;

/**
 * The rings of the lens share one centre and go from large to small, as a larger one painted later
 * would hide the rest.
 */
export const camera = ({ accent }: Paint) =>
  `${shadow(320, 370, 190)}${rect(164, 174, 312, 190, '#2b3036', 22)}${path('M258 176 L276 138 H364 L382 176Z', '#2b3036')}${rect(164, 214, 312, 96, '#3f464e')}${circle(320, 262, 84, '#1b1e23')}${circle(320, 262, 62, '#4d6f8a')}${circle(320, 262, 36, '#1f3344')}${circle(300, 240, 12, 'rgb(255 255 255 / 0.7)')}${circle(436, 198, 11, accent)}`;

/**
 * Body, collar and bit meet end to end at 390 and 442, so a change in one width moves the parts to
 * its right.
 */
export const tool = ({ main, dark }: Paint) =>
  `${shadow(320, 380, 170)}${rect(180, 176, 210, 74, main, 20)}${rect(390, 192, 52, 42, '#4b535c', 8)}${rect(442, 206, 76, 13, '#9aa3ad')}${path('M226 246 H292 L276 344 H222Z', dark)}${rect(200, 340, 104, 38, '#2b3036', 8)}${rect(286, 252, 16, 30, '#2b3036', 6)}`;

export const cloth = ({ main, dark, accent, same }: Paint) => {
  // The y of the hem, so 380 is the longer cut. The lowest button, at 282, fits on both.
  const long = same.pick([330, 380]);
  // The seam stops 4 short of the hem to leave room for its round end: with 330 it ends at 326 and
  // its cap at 328.
  return `${line('M320 96 Q344 82 326 70 M210 146 L320 96 L430 146', '#6b737c', 7)}${path(`M262 126 Q320 160 378 126 L470 178 L436 238 L410 222 V${long} H230 V222 L204 238 L170 178Z`, main)}${path(`M320 146 V${long}`, dark)}${line(`M320 150V${long - 4}`, dark, 4)}${[190, 236, 282].map((y) => circle(334, y, 6, accent)).join('')}`;
};

export const shoe = ({ main, light, accent }: Paint) => {
  // All points are relative to (x, y), so the pair is one drawing used twice.
  const one = (x: number, y: number) =>
    `${path(`M${x} ${y} Q${x + 30} ${y + 34} ${x + 90} ${y + 6} Q${x + 150} ${y + 74} ${x + 236} ${y + 84} Q${x + 266} ${y + 96} ${x + 260} ${y + 122} H${x - 6}Z`, main)}${rect(x - 10, y + 116, 274, 22, '#fff', 10)}${line(`M${x + 96} ${y + 34}l28 -14M${x + 120} ${y + 56}l28 -14M${x + 146} ${y + 74}l28 -14`, light, 7)}${path(`M${x + 10} ${y + 100} Q${x + 70} ${y + 96} ${x + 110} ${y + 52} Q${x + 90} ${y + 110} ${x + 30} ${y + 114}Z`, accent)}`;
  // The far shoe goes first and the near one, lower and to the left, covers part of it.
  return `${shadow(320, 384, 220)}${one(240, 170)}${one(130, 236)}`;
};

/**
 * Ears come before the head, which covers their lower parts. The two halves of the bow meet at
 * (320, 262).
 */
export const toy = ({ main, light, accent }: Paint) =>
  `${shadow(320, 398, 150)}${circle(252, 128, 34, main)}${circle(388, 128, 34, main)}${ellipse(320, 318, 98, 84, main)}${circle(320, 186, 86, main)}${ellipse(320, 210, 40, 30, light)}${ellipse(320, 196, 13, 9, '#3a2c24')}${circle(288, 168, 9, '#3a2c24')}${circle(352, 168, 9, '#3a2c24')}${ellipse(320, 322, 54, 50, light)}${circle(218, 290, 30, main)}${circle(422, 290, 30, main)}${path('M320 262 L276 244 V282Z M320 262 L364 244 V282Z', accent)}`;

export const dog = ({ same, accent }: Paint) => {
  // The coat comes from the shared generator, so an advert shows the same dog each time.
  const fur = same.pick(['#c99257', '#e6cfa5', '#7a5a43', '#4a4a4d']);
  // The collar follows the head because it crosses the chin: the head ends at 276 and the collar
  // starts at 272.
  return `${shadow(320, 400, 150)}${ellipse(320, 340, 92, 70, fur)}${ellipse(236, 178, 32, 66, '#5b4232')}${ellipse(404, 178, 32, 66, '#5b4232')}${ellipse(320, 192, 90, 84, fur)}${ellipse(320, 226, 46, 36, '#f6ead8')}${ellipse(320, 208, 17, 12, '#2a2220')}${circle(284, 176, 10, '#2a2220')}${circle(356, 176, 10, '#2a2220')}${path('M306 240 H334 Q336 272 320 272 Q304 272 306 240Z', '#e57a86')}${rect(256, 272, 128, 17, accent, 8)}${ellipse(272, 392, 32, 16, '#f6ead8')}${ellipse(368, 392, 32, 16, '#f6ead8')}`;
};

export const cat = ({ same, accent }: Paint) => {
  const fur = same.pick(['#9aa1a9', '#d99a55', '#3f4247', '#e9e1d5']);
  // The tail is painted before the body to hide where it joins. Narrow pupils go over the
  // accent-coloured eyes, centred on the same points.
  return `${shadow(320, 400, 140)}${line('M404 350 Q490 340 470 250', fur, 26)}${ellipse(320, 336, 82, 72, fur)}${path('M236 192 L232 96 L300 130Z M404 192 L408 96 L340 130Z', fur)}${ellipse(320, 190, 88, 74, fur)}${ellipse(286, 182, 15, 19, accent)}${ellipse(354, 182, 15, 19, accent)}${ellipse(286, 182, 5, 15, '#1d1d1f')}${ellipse(354, 182, 5, 15, '#1d1d1f')}${path('M310 212 H330 L320 224Z', '#e58a93')}${line('M250 214L196 204M250 226L200 234M390 214L444 204M390 226L440 234', '#fff', 3)}`;
};

export const harvest = ({ same }: Paint) => {
  const fruit = same.pick(['#d94a3d', '#8dbb3f', '#7a4b94', '#e8b13a']);
  // Centres of the fruit, lower row first, so the upper three lie over it.
  const heap = [
    [236, 232],
    [290, 222],
    [346, 224],
    [402, 232],
    [262, 200],
    [318, 190],
    [374, 202],
  ] as const;
  // The crate is painted after the fruit and hides what hangs below 244: a piece at y = 232
  // reaches 266 and loses its lowest 22 units.
  return `${shadow(320, 392, 200)}${heap.map(([x, y]) => circle(x, y, 34, fruit) + circle(x - 10, y - 10, 8, 'rgb(255 255 255 / 0.45)') + line(`M${x} ${y - 32}l6 -12`, '#5c7a3a', 5)).join('')}${path('M170 244 H470 L444 386 H196Z', '#b98a55')}${line('M178 290H462M188 336H452', '#94693c', 7)}`;
};

/**
 * The upper closed book ends at 318, where the lower one starts. The open pages mirror each other
 * around x = 320.
 */
export const book = ({ main, accent, light }: Paint) =>
  `${shadow(320, 380, 190)}${rect(170, 318, 300, 52, main, 6)}${rect(186, 326, 284, 34, '#fbf8f0')}${rect(190, 262, 270, 56, accent, 6)}${rect(204, 270, 256, 38, '#fbf8f0')}${path('M320 250 Q260 214 180 232 V120 Q262 104 320 140 Q378 104 460 120 V232 Q380 214 320 250Z', '#fffdf7')}${line('M320 142V248M206 150Q260 140 300 160M206 178Q260 168 300 188M340 160Q390 140 434 150M340 188Q390 168 434 178', light, 5)}`;

/**
 * The paint edge comes last to cover the roller's straight bottom. Its curves reach only halfway
 * to their control points: 240 gives a drip down to 227.
 */
export const brush = ({ main, accent }: Paint) =>
  `${rect(150, 110, 340, 84, main, 16)}${rect(150, 110, 340, 30, accent, 14)}${line('M490 150H540V236H330V270', '#6b737c', 11)}${rect(312, 266, 36, 110, '#94693c', 10)}${path('M150 194 H490 V214 Q470 240 452 214 Q430 250 404 214 Q380 232 356 214 H150Z', main)}`;

/**
 * The handle's opening is a pale rectangle rather than a real hole, so it does not show the
 * backdrop. The case then covers the handle's lower end.
 */
export const job = ({ main, dark, accent }: Paint) =>
  `${shadow(320, 378, 190)}${rect(272, 138, 96, 60, dark, 14)}${rect(288, 154, 64, 44, '#e9edf1', 6)}${rect(160, 184, 320, 186, main, 20)}${rect(160, 252, 320, 22, dark)}${rect(296, 242, 48, 42, accent, 8)}`;

/**
 * The three sides share the corner (320, 258); moving it means editing all three paths.
 */
export const box = ({ accent }: Paint) =>
  `${shadow(320, 386, 180)}${path('M180 206 L320 158 L460 206 L320 258Z', '#d9b07a')}${path('M180 206 L320 258 V386 L180 330Z', '#c19257')}${path('M460 206 L320 258 V386 L460 330Z', '#a97b43')}${path('M238 186 L380 236 V270 L350 258 V246 L212 196Z', accent)}`;
