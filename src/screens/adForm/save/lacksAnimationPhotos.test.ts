/*
 * Checks when a chosen package with an animation is held back for lack of photos. The cases vary
 * the chosen package, the state of the advert's own package and the number of photos, with two
 * photos as the lowest number that passes.
 */
import { initialCreationVars } from '@/config/adForm';
import { Ad_ProductState } from '@/config/schemaTypes';
import { lacksAnimationPhotos } from './lacksAnimationPhotos';

const animated = { animation: { enabled: true }, frameAndAnimation: null };
const still = { animation: { enabled: false }, frameAndAnimation: null };
const none = initialCreationVars.selectedPackage;
/**
 * Differs from `unpaid` in its state alone, so the two cases show that only a running package
 * lifts the rule.
 */
const running = { ...none, state: Ad_ProductState.AdProductStateActive };
const unpaid = { ...none, state: Ad_ProductState.AdProductStateUnpaid };

it.each([
  ['an animated package with one photo', { chosen: animated, own: none, photos: ['1.jpg'] }, true],
  ['one that waits for its payment', { chosen: animated, own: unpaid, photos: [] }, true],
  ['with two photos', { chosen: animated, own: none, photos: ['1.jpg', '2.jpg'] }, false],
  ['an offer without photos', { chosen: animated, own: none }, false],
  ['another package', { chosen: still, own: none, photos: [] }, false],
  ['the free one', { own: none, photos: [] }, false],
  ['one that runs already', { chosen: animated, own: running, photos: [] }, false],
])('%s', (_, choice, lacks) => {
  expect(lacksAnimationPhotos(choice as Parameters<typeof lacksAnimationPhotos>[0])).toBe(lacks);
});
