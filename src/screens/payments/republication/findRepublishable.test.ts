/*
 * Gives four adverts their index as id and checks which ones stay: the removed one drops out by
 * its state, the last one by its price of 0.
 */
import { Ad_State } from '@/config/schemaTypes';
import { findRepublishable } from './findRepublishable';

it('leaves out deleted adverts, which still have a price, and those without one', () => {
  const states = [
    Ad_State.AdStatePublic,
    Ad_State.AdStateHidden,
    Ad_State.AdStateRemoved,
    Ad_State.AdStatePublic,
  ];
  const ads = states.map((state, i) => ({ id: `${i}`, state, reseted: '5' }));
  const sold = { price: 5, available: true };
  const paid = findRepublishable(ads, { 0: sold, 1: sold, 2: sold, 3: { ...sold, price: 0 } });
  expect(paid.map(({ id }) => id)).toEqual(['0', '1']);
});
