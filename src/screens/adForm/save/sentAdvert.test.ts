/*
 * Checks which listed advert is taken for the sent one, by changing one property at a time of an
 * advert that matches, so that this property alone has to rule it out.
 */
import type { CabinetAdvertFragmentFragment as OwnAdvert } from '@/graphql/generated';
import { describeSent, matchesSent } from './sentAdvert';

const features = [
  { id: 2, value: { value: 5200, unit: 'UNIT_EUR' } },
  { id: 12, value: { ro: 'Dacia Logan', ru: 'Дачия Логан', en: 'Dacia Logan' } },
  { id: 14, value: ['a.jpg', 'b.jpg'] },
];
const sent = {
  ...describeSent(659, features),
  earlierIds: ['1'],
  earlierPosted: 1_799_999_000,
};
const made = {
  id: '2',
  title: 'Дачия Логан',
  posted: 1_800_000_003,
  subCategory: { id: 659 },
  price: { value: { value: 5200 } },
  images: { value: ['a.jpg', 'b.jpg'] },
};

// The id of yesterday's advert isn't among `earlierIds`, so its time has to exclude it:
// 1_799_913_600 is below the `earlierPosted` of 1_799_999_000. An advert without images reads as
// an empty photo list, which differs from the two sent.
test.each([
  ['the same advert', {}, true],
  ['one that existed before', { id: '1' }, false],
  ['one of yesterday that was further down the list', { posted: 1_799_913_600 }, false],
  ['one of another subcategory', { subCategory: { id: 660 } }, false],
  ['one with another title', { title: 'Dacia Duster' }, false],
  ['one at another price', { price: { value: { value: 5300 } } }, false],
  ['one with other photos', { images: null }, false],
])('%s', (_, changes, isMade) => {
  expect(matchesSent(sent, { ...made, ...changes } as OwnAdvert)).toBe(isMade);
});

test('no advert matches if the earlier ones are unknown', () => {
  expect(matchesSent({ ...sent, earlierIds: undefined }, made as unknown as OwnAdvert)).toBe(false);
});
