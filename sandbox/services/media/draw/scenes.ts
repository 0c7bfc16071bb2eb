/*
 * Pairs each kind of advert with a backdrop and a subject and composes them into one picture. A
 * paint is made from seed and photo number, the backdrop is drawn first, and the subject is then
 * scaled, shifted and perhaps mirrored over it. The same scene, seed and photo give the same
 * markup.
 */
import type { Scene } from '../../../catalogue/types.ts';
import { field, room, street, studio } from './backdrops.ts';
import { appliance, flat, house, land, office, sofa } from './homes.ts';
import { createPaint, type Paint } from './paint.ts';
import * as things from './things.ts';
import { bike, car, moto, stroller, tractor, truck, tyre } from './vehicles.ts';

type Draw = (paint: Paint, photo: number) => string;

/**
 * The Record type makes the compiler demand a pair for every Scene.
 */
const scenes: Record<Scene, [backdrop: Draw, subject: Draw]> = {
  car: [street, car],
  truck: [street, truck],
  moto: [street, moto],
  wheel: [studio, tyre],
  flat: [(paint, photo) => (photo > 1 ? room(paint) : street(paint)), flat],
  house: [field, house],
  land: [field, land],
  office: [street, office],
  phone: [studio, things.phone],
  laptop: [studio, things.laptop],
  tv: [room, things.tv],
  camera: [studio, things.camera],
  sofa: [room, sofa],
  appliance: [room, appliance],
  tool: [studio, things.tool],
  cloth: [studio, things.cloth],
  shoe: [studio, things.shoe],
  toy: [studio, things.toy],
  stroller: [field, stroller],
  dog: [field, things.dog],
  cat: [room, things.cat],
  tractor: [field, tractor],
  harvest: [field, things.harvest],
  bike: [street, bike],
  book: [studio, things.book],
  brush: [room, things.brush],
  job: [studio, things.job],
  box: [studio, things.box],
};

export const isScene = (name: string): name is Scene => name in scenes;

/** Draws a photo of an advert. Further photos show it closer, from the other side or in front of something else. */
export function drawScene(scene: Scene, seed: number, photo: number) {
  const paint = createPaint(seed, photo);
  const [backdrop, subject] = scenes[scene];
  // Must run before scale and shift are drawn, since all three take numbers from the same
  // generator.
  const behind = backdrop(paint, photo);
  const scale = photo === 1 ? 1.15 : 1 + paint.random.next() * 0.45;
  // With seed 12, photo 2 keeps its direction and photo 3 is mirrored.
  const side = (photo + seed) % 2 === 0 ? 1 : -1;
  const shift = paint.random.int(-30, 30);
  // Transforms apply from right to left, so scaling and mirroring happen around (320, 345) and the
  // ground line stays put. At scale 1.15 a point at y = 398 lands at about 406.
  return `${behind}<g transform="translate(${320 + shift} 345) scale(${side * scale} ${scale}) translate(-320 -345)">${subject(paint, photo)}</g>`;
}
