/*
 * Paints the backgrounds of photos as strings of SVG elements in a 640 by 480 space. Later
 * elements cover earlier ones, so the order inside each returned string is the depth of the
 * picture. Variation comes from the photo's own generator, which the caller goes on using
 * afterwards: an added, removed or moved draw changes the numbers that follow it.
 */
import { circle, ellipse, line, type Paint, path, rect, shape } from './paint.ts';

const gradient = (id: string, top: string, bottom: string) =>
  `<defs><linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs>`;

const skies: [string, string][] = [
  ['#8fc7ee', '#e6f4fb'],
  ['#f6c08a', '#fdeccf'],
  ['#a9bdd0', '#e9eef2'],
  ['#6fb3e0', '#d9f0f4'],
];

const sky = ({ random }: Paint) => {
  const [top, bottom] = random.pick(skies);
  // Without a sun its two position draws are skipped too, so the cloud takes the numbers that come
  // next.
  const sun = random.chance(0.6)
    ? circle(random.int(80, 560), random.int(50, 110), 30, 'rgb(255 255 255 / 0.75)')
    : '';
  const cloud = (x: number, y: number) =>
    ellipse(x, y, 58, 15, 'rgb(255 255 255 / 0.7)') +
    ellipse(x + 22, y - 12, 30, 15, 'rgb(255 255 255 / 0.7)');
  return (
    gradient('sky', top, bottom) +
    rect(0, 0, 640, 480, 'url(#sky)') +
    sun +
    cloud(random.int(60, 580), random.int(50, 120))
  );
};

/**
 * The point (x, y) is the foot of the trunk. At size 110 the trunk is 44 high and the crown
 * reaches about 119 above the foot, overlapping the trunk's top.
 */
const tree = (x: number, y: number, size: number) =>
  rect(x - size * 0.06, y - size * 0.4, size * 0.12, size * 0.4, '#7a5a3f') +
  ellipse(x, y - size * 0.68, size * 0.3, size * 0.4, '#5f9a5b');

export function street(paint: Paint) {
  const { random } = paint;
  const skyline = Array.from({ length: 7 }, (_, i) => {
    const height = random.int(60, 170);
    const windows = Array.from({ length: 3 }, (_, row) =>
      rect(i * 95 + 18, 322 - height + row * 26, 48, 8, 'rgb(255 255 255 / 0.35)'),
    ).join('');
    // Any height puts the bottom at 330, below the road's edge at 325, so no gap can show under a
    // building.
    return (
      rect(i * 95, 310 - height, 84, height + 20, random.pick(['#c3ccd6', '#d5cdc3', '#b9c6c9', '#cfd3dc'])) +
      windows
    );
  }).join('');
  const trees = [random.int(20, 200), random.int(420, 620)].map((x) => tree(x, 335, 110)).join('');
  // The road comes after the trees and hides the last 10 units of their trunks, which end at 335.
  return `${sky(paint)}${skyline}${trees}${rect(0, 325, 640, 155, '#8d939b')}${rect(0, 325, 640, 12, '#c9cdd2')}${line('M20 440H150M250 440H390M490 440H620', '#e8eaec', 5)}`;
}

export function field(paint: Paint) {
  const { random } = paint;
  const far = random.int(230, 270);
  // Each hill is closed down to the bottom edge, so the next one in front can overlap it without
  // leaving holes.
  return `${sky(paint)}${path(`M0 ${far} Q160 ${far - 70} 330 ${far - 5} T640 ${far - 25} V480 H0Z`, '#a8c98a')}${path('M0 320 Q200 270 420 310 T640 300 V480 H0Z', '#86b267')}${tree(random.int(40, 180), 312, 100)}${tree(random.int(470, 610), 306, 78)}${path('M0 385 H640 V480 H0Z', '#79a35c')}`;
}

export function room(paint: Paint) {
  const { random } = paint;
  const wall = random.pick(['#efe8df', '#e3e9ee', '#e9e4ec', '#e4ebe2']);
  const x = random.pick([70, 440]);
  const view =
    rect(x, 60, 130, 150, '#fff', 4) +
    rect(x + 8, 68, 54, 134, '#bfe0f2') +
    rect(x + 68, 68, 54, 134, '#bfe0f2');
  // Window and picture swap sides: x = 70 puts the picture at 440, and x = 440 puts it at 70.
  const picture = rect(510 - x, 90, 90, 70, '#fff', 3) + rect(518 - x, 98, 74, 54, paint.accent, 2);
  return `${rect(0, 0, 640, 480, wall)}${view}${picture}${rect(0, 350, 640, 130, '#c9a97f')}${line('M0 395H640M0 440H640', '#b9976c', 2)}${rect(0, 342, 640, 9, '#fff')}`;
}

export function studio({ random }: Paint) {
  const [wall, table] = random.pick([
    ['#dfe7f1', '#c6d3e3'],
    ['#f3e6da', '#e2cdb8'],
    ['#e3efe6', '#c8dccd'],
    ['#ece5f3', '#d4c8e2'],
    ['#e9e9ea', '#cfd0d3'],
  ] as const);
  const glow = `<defs><radialGradient id="glow"><stop offset="0" stop-color="#fff" stop-opacity="0.85"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs>`;
  // The glow is painted over wall and table alike; its lower edge, 210 + 270, meets the bottom at
  // 480.
  return `${glow}${rect(0, 0, 640, 480, wall)}${rect(0, 350, 640, 130, table)}${shape('circle', { cx: random.int(240, 400), cy: 210, r: 270, fill: 'url(#glow)' })}`;
}
