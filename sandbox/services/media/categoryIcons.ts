/*
 * Turns a requested icon file name into SVG markup from the Phosphor duotone set. The name is
 * looked up among the catalogue's categories first, where an override by url beats the icon of the
 * scene; names outside the catalogue go through the service table. The chosen outline is read from
 * disk on each call, then given a size and a colour.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { categories } from '../../catalogue/catalogue.ts';
import type { Scene } from '../../catalogue/types.ts';

const byScene: Record<Scene, string> = {
  car: 'car-profile',
  truck: 'truck',
  moto: 'motorcycle',
  wheel: 'tire',
  flat: 'buildings',
  house: 'house-line',
  land: 'tree',
  office: 'building-office',
  phone: 'device-mobile',
  laptop: 'laptop',
  tv: 'television',
  camera: 'camera',
  sofa: 'couch',
  appliance: 'washing-machine',
  tool: 'hammer',
  cloth: 't-shirt',
  shoe: 'sneaker',
  toy: 'puzzle-piece',
  stroller: 'baby-carriage',
  dog: 'dog',
  cat: 'cat',
  tractor: 'tractor',
  harvest: 'carrot',
  bike: 'bicycle',
  book: 'book-open',
  brush: 'paint-roller',
  job: 'briefcase',
  box: 'package',
};

/** Categories that need another icon than their scene's. */
const byUrl: Record<string, string> = { business: 'chart-line-up', leisure: 'confetti', rendezvous: 'heart' };

/** Services of a package. */
const byFile: Record<string, string> = {
  'republish.svg': 'arrows-clockwise',
  'label.svg': 'tag',
  'frame.svg': 'frame-corners',
  'booster.svg': 'rocket-launch',
};

/**
 * Relative, so the process has to run from the directory that holds node_modules.
 */
const outlines = join('node_modules', '@phosphor-icons', 'core', 'assets', 'duotone');

/** The icon of the category or service that has this file name. */
export function categoryIcon(file: string) {
  const category = categories.find(({ icon }) => icon === file);
  // If no category has 'label.svg', this gives 'tag'; a name in neither place ends as 'package'.
  const name = category ? (byUrl[category.url] ?? byScene[category.scene]) : (byFile[file] ?? 'package');
  const outline = readFileSync(join(outlines, `${name}-duotone.svg`), 'utf8');
  // A string pattern replaces just the first match, here the opening tag.
  return outline.replace('<svg ', '<svg width="96" height="96" ').replace('currentColor', '#4b83ff');
}
