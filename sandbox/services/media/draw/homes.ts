/*
 * Draws buildings, a plot of land and large household things as SVG strings, back to front, for
 * the caller to place over a backdrop. Colours come from the paint, and variable features come
 * from its shared generator, so photos of one advert agree on them. An apartment switches by photo
 * number between its block and two interiors, one of which is the ordinary sofa.
 */
import { circle, ellipse, line, type Paint, path, rect, shadow } from './paint.ts';

/** An apartment shows its block first, then the rooms inside. */
export function flat(paint: Paint, photo: number) {
  const { main, light, accent, same } = paint;
  // Photo 2 shows the bed and photo 3 the sofa. The backdrop table switches to a room under the
  // same condition, so change both together.
  if (photo > 1) return photo % 2 ? sofa(paint) : bed(main, light);
  const floors = same.int(4, 6);
  const width = same.int(230, 320);
  const x = 320 - width / 2;
  // The ground stays at 345 and the block grows upwards: 5 floors of 46 start at 115.
  const top = 345 - floors * 46;
  const windows = Array.from({ length: floors }, (_, row) =>
    Array.from({ length: 5 }, (_, column) => {
      const left = x + 20 + column * ((width - 30) / 5);
      // Columns 1 and 3 get a balcony, 5 wider than the window on both sides and covering its
      // lowest 6 units.
      return (
        rect(left, top + 16 + row * 46, 28, 26, '#a9cbdd', 2) +
        (column % 2 ? rect(left - 5, top + 36 + row * 46, 38, 9, accent) : '')
      );
    }).join(''),
  ).join('');
  // The door comes last because it overlaps the middle window of the ground floor.
  return `${rect(x, top, width, 345 - top, light, 4)}${rect(x - 6, top - 8, width + 12, 12, main, 3)}${windows}${rect(306, 312, 30, 33, '#6a5040')}`;
}

const bed = (main: string, light: string) =>
  `${rect(140, 210, 360, 120, '#8a6b4d', 12)}${rect(130, 290, 380, 74, light, 14)}${rect(130, 312, 380, 66, main, 12)}${rect(170, 256, 120, 46, '#fff', 14)}${rect(350, 256, 120, 46, '#fff', 14)}${rect(146, 376, 14, 26, '#6a5040')}${rect(480, 376, 14, 26, '#6a5040')}`;

export const house = ({ main, dark, accent, same }: Paint) => {
  const wall = same.pick(['#f5efe4', '#f1e3d0', '#e9edf0']);
  // The shared generator decides, so the garage is there in all photos of an advert or in none.
  const garage = same.chance(0.6)
    ? rect(440, 276, 110, 90, wall) + rect(456, 300, 78, 66, '#b9bfc6', 3) + rect(432, 262, 126, 18, dark)
    : '';
  return `${shadow(320, 372, 240)}${garage}${rect(170, 226, 280, 140, wall)}${path('M146 234 L310 128 L474 234Z', main)}${rect(376, 140, 28, 54, dark)}${rect(290, 288, 46, 78, accent, 3)}${rect(200, 262, 58, 48, '#a9cbdd', 3)}${rect(368, 262, 58, 48, '#a9cbdd', 3)}${circle(310, 190, 19, '#a9cbdd')}${ellipse(176, 366, 34, 18, '#6b9b58')}`;
};

/**
 * Both lists run in step: the outer posts start at 352 and the inner ones at 262, following the
 * bend of the rail.
 */
export const land = ({ accent }: Paint) =>
  `${line('M70 400 L210 300 H480 L590 400', '#e8e0cf', 5)}${[70, 210, 345, 480, 590].map((x, i) => rect(x - 4, [352, 262, 262, 262, 352][i]!, 8, 48, '#94734f')).join('')}${rect(310, 226, 8, 90, '#94734f')}${rect(262, 196, 104, 50, '#fff', 4)}${rect(272, 206, 84, 30, accent, 3)}`;

export const office = ({ main, light }: Paint) => {
  // Six panes per row: index 7 is column 1, row 1, at (238, 170). Indexes divisible by 5 look lit.
  const panes = Array.from({ length: 24 }, (_, i) =>
    rect(196 + (i % 6) * 42, 126 + Math.floor(i / 6) * 44, 36, 36, i % 5 ? '#9cc4dc' : light, 2),
  );
  return `${rect(184, 112, 272, 236, '#52667a', 4)}${panes.join('')}${rect(184, 302, 272, 46, main)}${rect(296, 306, 48, 42, '#e6f0f5')}`;
};

export const sofa = ({ main, light, accent, same }: Paint) => {
  const seats = same.pick([2, 3]);
  // Two seats are 150 wide and three are 100; the 6 taken off each cushion leaves a seam.
  const width = 300 / seats;
  const cushions = Array.from({ length: seats }, (_, i) =>
    rect(172 + i * width, 276, width - 6, 52, light, 12),
  ).join('');
  return `${shadow(320, 392, 220)}${rect(150, 206, 340, 130, main, 26)}${cushions}${rect(160, 320, 320, 48, main, 10)}${rect(120, 262, 54, 108, main, 22)}${rect(466, 262, 54, 108, main, 22)}${rect(190, 236, 56, 50, accent, 12)}${rect(150, 366, 12, 24, '#6a5040')}${rect(478, 366, 12, 24, '#6a5040')}`;
};

export const appliance = ({ accent }: Paint) =>
  `${shadow(320, 398, 130)}${rect(216, 130, 208, 266, '#f7f8f9', 14)}${rect(216, 130, 208, 48, '#e2e6ea', 14)}${circle(398, 154, 10, accent)}${rect(236, 146, 62, 16, '#b9c1c9', 6)}${circle(320, 286, 78, '#c2cad2')}${circle(320, 286, 60, '#7aa7c2')}${path('M262 296 Q320 266 378 296 A60 60 0 0 1 262 296Z', '#a9d1e6')}`;
