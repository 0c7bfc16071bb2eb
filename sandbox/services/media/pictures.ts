import { hash } from '../../seed/random.ts';
import { categoryIcon } from './categoryIcons.ts';
import { avatar, companyLogo, cover, noAvatar, noPicture } from './draw/portraits.ts';
import { drawScene, isScene } from './draw/scenes.ts';

const canvas = (width: number, height: number, inside: string, viewBox = '0 0 640 480') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${viewBox}" preserveAspectRatio="xMidYMid slice">${inside}</svg>`;

/** "car-12-2.jpg" is the second photo of car 12. Other names show a parcel. */
function photograph(file: string) {
  const [, name = '', seed, photo] = file.match(/^([a-z]+)-(\d+)-(\d+)\./) ?? [];
  return isScene(name) ? drawScene(name, Number(seed), Number(photo)) : drawScene('box', hash(file) * 1e6, 1);
}

const placeholders: Record<string, () => string> = {
  'noimage.gif': noPicture,
  '00000000-0000-0000-0000-000000000000.png': noAvatar,
};

/** What to draw for the files of a folder. */
const folders: [RegExp, (file: string) => string][] = [
  [/\/avatars\//, avatar],
  [/\/cover\//, cover],
  [/\/360x200\//, companyLogo],
];

export const isIcon = (path: string) => path.includes('/icons/') || path.includes('/svg/');

/** Draws a picture for any path, from its folder, size and file name. */
export function drawPicture(path: string, file: string) {
  if (isIcon(path)) return categoryIcon(file);
  const [, width, height] = path.match(/\/(\d+)x(\d+)\//) ?? [];
  const drawn =
    placeholders[file]?.() ?? folders.find(([folder]) => folder.test(path))?.[1](file) ?? photograph(file);
  return canvas(Number(width) || 640, Number(height) || Math.round((Number(width) || 640) * 0.75), drawn);
}
