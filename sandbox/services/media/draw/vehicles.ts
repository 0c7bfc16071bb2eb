/*
 * Draws vehicles, a pair of tyres and a pushchair as SVG strings, back to front. Most share one
 * wheel and one glass colour, while the bicycle and the loose tyres build their own rings. Bodies
 * are fixed outlines in the advert's colours, and wheel centres are repeated as numbers in frames
 * and axles, so both have to move together.
 */
import { circle, line, type Paint, path, rect, shadow } from './paint.ts';

const glass = '#bcd6e4';

/**
 * Radii follow r: a wheel of 42 gets a rim of about 26 and a hub of 8.4.
 */
const wheel = (x: number, y: number, r: number) =>
  circle(x, y, r, '#23272c') + circle(x, y, r * 0.62, '#c9ced4') + circle(x, y, r * 0.2, '#5b636c');

export function car({ main, dark, light, same }: Paint) {
  // sedan, estate and hatchback differ by where the roof ends
  const roof = same.pick([
    'M205 262 Q250 188 300 184 H392 Q432 188 476 262Z',
    'M205 262 Q250 188 300 184 H470 Q500 192 512 262Z',
    'M215 262 Q250 180 300 176 H430 Q478 188 494 262Z',
  ]);
  // The body follows roof and windows to cover their lower edges, and the wheels come last. The
  // pale light on the left and the red one on the right make the car face left until the scene
  // mirrors it.
  return `${shadow(320, 378, 245)}${path(roof, dark)}${path('M232 258 Q262 204 304 200 H338 V258Z', glass)}${path('M350 200 H392 Q424 206 446 258 H350Z', glass)}
${path('M96 330 Q92 288 150 274 L212 258 H482 Q548 266 556 300 Q562 340 546 352 H108 Q98 348 96 330Z', main)}${path('M100 316 H556 Q560 340 546 352 H108 Q100 346 100 316Z', dark)}
${line('M344 262V346', dark, 3)}${rect(358, 284, 30, 6, light, 3)}${path('M98 296 L134 282 L142 302 L98 308Z', '#fff7d6')}${path('M556 296 L530 290 L532 308 L557 310Z', '#d84c4c')}${wheel(192, 350, 42)}${wheel(468, 350, 42)}`;
}

/**
 * The rear axles are 82 apart and the wheels 72 across, which leaves a gap of 10.
 */
export const truck = ({ main, dark, accent }: Paint) =>
  `${shadow(320, 388, 260)}${rect(210, 150, 340, 190, '#f4f5f6', 8)}${rect(210, 226, 340, 26, accent)}${path('M88 340 V246 L124 182 H202 V340Z', main)}${path('M106 246 L134 196 H186 V246Z', glass)}${rect(80, 322, 476, 24, dark, 6)}${wheel(152, 350, 36)}${wheel(408, 350, 36)}${wheel(490, 350, 36)}`;

/**
 * The frame line starts and ends at the wheel centres, (190, 330) and (460, 330).
 */
export const moto = ({ main, dark }: Paint) =>
  `${shadow(320, 386, 200)}${wheel(190, 330, 56)}${wheel(460, 330, 56)}${line('M190 330 L270 250 H390 L460 330 M390 250 L418 176 L452 168', '#4b535c', 12)}${path('M256 250 Q270 206 340 206 Q400 210 408 250Z', main)}${path('M186 232 Q230 212 280 236 L268 254 H204Z', '#22262b')}${rect(286, 262, 92, 60, dark, 14)}${circle(440, 186, 17, '#fff4c9')}`;

export const tyre = ({ same }: Paint) => {
  const rim = (x: number, y: number, r: number) =>
    circle(x, y, r, '#25282d') +
    circle(x, y, r * 0.66, '#d5d9de') +
    Array.from({ length: 5 }, (_, i) => {
      // Five spokes, 72 degrees apart. For r = 132 the second ends about 24 right of the centre
      // and 75 below it, since y grows downwards.
      const angle = (i * 2 * Math.PI) / 5;
      return line(
        `M${x} ${y}L${x + Math.cos(angle) * r * 0.6} ${y + Math.sin(angle) * r * 0.6}`,
        '#7d8690',
        r * 0.14,
      );
    }).join('') +
    circle(x, y, r * 0.13, '#4b535c');
  const x = same.int(230, 300);
  // The smaller tyre stands behind: its centre is 170 away, less than the radii together, so the
  // front one overlaps it.
  return `${shadow(330, 392, 220)}${rim(x + 170, 268, 112)}${rim(x, 258, 132)}`;
};

/**
 * Both wheels touch the ground at 392: 306 + 86 and 342 + 50.
 */
export const tractor = ({ main, dark }: Paint) =>
  `${shadow(320, 396, 230)}${rect(240, 130, 130, 130, dark, 8)}${rect(254, 146, 102, 84, glass, 4)}${path('M130 250 H380 V326 H130 Q118 290 130 250Z', main)}${rect(170, 190, 12, 64, '#444b52')}${wheel(400, 306, 86)}${wheel(184, 342, 50)}`;

export const bike = ({ main }: Paint) => {
  // Written out because the circle helper has no stroke, and the wheel must stay open for the
  // backdrop to show through.
  const ring = (x: number) =>
    `<circle cx="${x}" cy="310" r="72" fill="none" stroke="#2b2f35" stroke-width="9"/><circle cx="${x}" cy="310" r="6" fill="#2b2f35"/>`;
  return `${shadow(320, 388, 220)}${ring(200)}${ring(444)}${line('M200 310 L262 214 H396 L300 310Z M300 310 L254 190 M444 310 L388 186', main, 11)}${line('M226 188H280M388 186 L424 168', '#2b2f35', 11)}${circle(300, 310, 17, '#5b636c')}`;
};

/**
 * The wheels end at 392, the middle of the shadow; a new radius needs a new centre to keep them on
 * the ground.
 */
export const stroller = ({ main, dark }: Paint) =>
  `${shadow(320, 392, 170)}${path('M180 210 A120 120 0 0 1 300 92 V210Z', dark)}${path('M180 210 H430 Q420 300 320 304 Q200 302 180 210Z', main)}${line('M430 210 L490 130 M250 300 L330 350 M380 290 L270 350', '#4b535c', 10)}${wheel(258, 360, 32)}${wheel(376, 360, 32)}`;
