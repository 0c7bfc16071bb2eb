/*
 * Supplies the colours, random sources and SVG element builders that the drawings share. One paint
 * is made per photo: its colours depend on the seed alone, while one of its two generators also
 * depends on the photo number. The builders return plain strings, which callers join in painting
 * order.
 */
import { createRandom, type Random } from '../../../seed/random.ts';

export type Paint = {
  main: string;
  dark: string;
  light: string;
  accent: string;
  /**
   * Differs from photo to photo, for backdrops and framing.
   */
  random: Random;
  /** Gives the same numbers for every photo of one advert. */
  same: Random;
};

/** Colours by hue, saturation and lightness. */
const colours: [number, number, number][] = [
  [214, 62, 48],
  [4, 68, 50],
  [0, 0, 92],
  [220, 8, 30],
  [210, 6, 62],
  [158, 42, 38],
  [38, 78, 55],
  [196, 55, 45],
  [265, 38, 52],
  [18, 62, 52],
];

const hsl = (h: number, s: number, l: number) => `hsl(${h} ${s}% ${l}%)`;

/** Main colours are the same for all photos of one advert. */
export function createPaint(seed: number, photo: number): Paint {
  // Colour and accent are drawn from this generator before subjects receive it, so another draw
  // here would alter their features as well.
  const own = createRandom(seed * 7919);
  const [h, s, l] = own.pick(colours);
  return {
    main: hsl(h, s, l),
    dark: hsl(h, s, l * 0.62),
    light: hsl(h, s, Math.min(96, l * 1.25 + 6)),
    accent: hsl((h + own.pick([40, 160, 200])) % 360, 55, 55),
    random: createRandom(seed * 7919 + photo * 104_729),
    same: own,
  };
}

/** Shapes with attributes as an object: `shape('rect', { x: 1 })`. */
export const shape = (name: string, attributes: Record<string, string | number>, inside = '') =>
  `<${name} ${Object.entries(attributes)
    .map(([key, value]) => `${key}="${value}"`)
    .join(' ')}${inside ? `>${inside}</${name}>` : '/>'}`;

export const rect = (x: number, y: number, width: number, height: number, fill: string, rx = 0) =>
  shape('rect', { x, y, width, height, fill, rx });

export const circle = (cx: number, cy: number, r: number, fill: string) =>
  shape('circle', { cx, cy, r, fill });

export const ellipse = (cx: number, cy: number, rx: number, ry: number, fill: string) =>
  shape('ellipse', { cx, cy, rx, ry, fill });

export const path = (d: string, fill: string) => shape('path', { d, fill });

/**
 * Without fill 'none' SVG would fill the area inside the stroke with black.
 */
export const line = (d: string, stroke: string, width: number) =>
  shape('path', {
    d,
    stroke,
    'stroke-width': width,
    fill: 'none',
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  });

export const shadow = (cx: number, cy: number, rx: number) =>
  ellipse(cx, cy, rx, rx * 0.09, 'rgb(0 0 0 / 0.2)');
