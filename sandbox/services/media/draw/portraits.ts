/*
 * Draws faces, company logos, cover images and two fixed placeholders as SVG strings. The file
 * name is the only input, and its hash picks colours and features, so a name keeps its picture
 * between requests. Logos also print the name, which is stripped of its extension and escaped
 * before it enters the markup.
 */
import { createRandom, hash } from '../../../seed/random.ts';
import { circle, ellipse, path, rect } from './paint.ts';

/**
 * Turns markup characters into numeric references, so & becomes &#38;.
 */
const escaped = (text: string) => text.replace(/[&<>"']/g, (mark) => `&#${mark.charCodeAt(0)};`);

/**
 * Only the last extension goes: 'a.b.png' becomes 'a.b'.
 */
const nameOf = (file: string) => escaped(file.replace(/\.\w+$/, ''));

const tones = ['#4f7cac', '#c0675a', '#5b9279', '#8f6bb0', '#c98b3c', '#4a8f9c'];

/**
 * Inserts the text as it is, so callers must pass it escaped. The y is the baseline, not the
 * middle.
 */
const write = (text: string, x: number, y: number, size: number, fill: string) =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" text-anchor="middle" font-family="Onest, Arial, sans-serif" font-weight="700">${text}</text>`;

/** A person; the same file name gives the same face. */
export function avatar(file: string) {
  const random = createRandom(hash(file) * 1e9);
  const skin = random.pick(['#f3cfb3', '#e8b995', '#d49d77']);
  const hair = random.pick(['#3b2a22', '#7a4e2d', '#c9974f', '#22252b']);
  // Painted before shoulders and head, so long hair falls behind them.
  const long = random.chance(0.5) ? rect(250, 190, 140, 150, hair, 50) : '';
  return `${rect(0, 0, 640, 480, random.pick(tones))}${long}${ellipse(320, 470, 170, 130, random.pick(['#f4f5f7', '#2f3b48', '#e2b34f']))}${rect(292, 300, 56, 60, skin, 20)}${ellipse(320, 240, 74, 88, skin)}${path('M240 236 Q232 134 320 134 Q408 134 400 236 Q378 184 320 186 Q262 184 240 236Z', hair)}${circle(292, 244, 7, '#2a2220')}${circle(348, 244, 7, '#2a2220')}${path('M296 280 Q320 302 344 280 Q320 292 296 280Z', '#b8574f')}`;
}

export const noAvatar = () =>
  `${rect(0, 0, 640, 480, '#dfe3e8')}${circle(320, 200, 76, '#b3bbc5')}${ellipse(320, 440, 160, 130, '#b3bbc5')}`;

export const noPicture = () =>
  `${rect(0, 0, 640, 480, '#e9ecf0')}${rect(220, 170, 200, 140, '#c3cad3', 16)}${circle(372, 212, 16, '#e9ecf0')}${path('M236 294 L296 222 L338 266 L362 242 L404 294Z', '#e9ecf0')}`;

export function companyLogo(file: string) {
  // Relies on a hash from 0 up to but not including 1; otherwise the index would leave the list.
  const tone = tones[Math.floor(hash(file) * tones.length)]!;
  const name = nameOf(file);
  return `${rect(0, 0, 640, 480, '#fff')}${circle(320, 180, 74, tone)}${write(name.slice(0, 1).toUpperCase(), 320, 208, 84, '#fff')}${write(name, 320, 330, 54, '#2b3036')}`;
}

export function cover(file: string) {
  const random = createRandom(hash(file) * 1e9);
  const tone = random.pick(tones);
  const rings = Array.from({ length: 6 }, () =>
    circle(random.int(0, 640), random.int(60, 420), random.int(50, 140), 'rgb(255 255 255 / 0.13)'),
  );
  return `${rect(0, 0, 640, 480, tone)}${rings.join('')}`;
}
