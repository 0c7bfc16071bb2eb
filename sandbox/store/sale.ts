/*
 * Multiplies the catalogue's amounts by the sale's factor and leaves out the packages that are off
 * sale, building new objects so that the catalogue keeps its base prices.
 */
import { boosterBounds, highlightings, labels, packages, prices } from '../catalogue/products.ts';
import type { State } from './types.ts';

/** Everything that is for sale at the moment, with its current price. */
export function onSale({ sale: { factor, offSale } }: State) {
  // Rounds to whole cents: with a factor of 0.85, 1999 gives 1699.15 and so 1699.
  const priced = (cents: number) => Math.round(cents * factor);
  const pricedEach = <Named extends Record<string, number>>(amounts: Named) =>
    Object.fromEntries(Object.entries(amounts).map(([name, cents]) => [name, priced(cents)])) as Named;
  const pricedList = <Item extends { price: number }>(items: Item[]) =>
    items.map((item) => ({ ...item, price: priced(item.price) }));

  // `pricedList` changes only `price`, so the packages' `oldPrice` needs its own step.
  return {
    prices: pricedEach(prices),
    boosterBounds: pricedEach(boosterBounds),
    labels: pricedList(labels),
    highlightings: pricedList(highlightings),
    packages: pricedList(packages)
      .filter(({ alias }) => !offSale.includes(alias))
      .map((offer) => ({ ...offer, oldPrice: priced(offer.oldPrice) })),
  };
}
