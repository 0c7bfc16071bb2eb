/** @jest-environment node */
import { titleOf } from '../store/search.ts';
import { createSeed } from './seed.ts';

/** Adverts that journeys open by their ids. */
const known = {
  90100004: 'motors AD_STATE_PUBLIC Toyota Corolla',
  90100006: 'elena AD_STATE_PUBLIC BMW Seria 3',
  90100012: 'ana AD_STATE_PUBLIC Skoda Superb',
  90100055: 'ion AD_STATE_PUBLIC Apartament cu o cameră, 48 m²',
  90100076: 'ana AD_STATE_NEED_PAY Cărucior sport, ușor',
  90100097: 'ana AD_STATE_PUBLIC Nissan Qashqai',
  90100145: 'ana AD_STATE_PUBLIC Huawei P30 Pro, 128 GB',
  90100179: 'ana AD_STATE_PUBLIC Apartament cu 3 camere, 76 m²',
};

// See `createRandom`. New adverts belong into `rareAdverts`, new features need `isAddedLater`.
it('keeps the seeded adverts when something is added', () => {
  const { adverts, accounts } = createSeed();
  const found = Object.keys(known).map((id) => {
    const advert = adverts[id]!;
    return [id, `${accounts[advert.ownerId]!.login} ${advert.state} ${titleOf(advert).ro}`];
  });
  expect(Object.fromEntries(found)).toEqual(known);
});
