/*
 * Builds the seeded adverts so that the same accounts and time give the same list again. The
 * subcategories are shuffled with one fixed seed, and each advert then draws its seller, dates,
 * photos, place and paid services from a generator seeded with its own number. That number also
 * makes its id, so the order of creation is part of the data. Stages are set on the shuffled
 * adverts alone, before the dealer's cars, the rare adverts and the hidden phones are appended.
 * Within one advert the order of random draws matters, since a new draw changes all that follow
 * it.
 */
import { categoryById, subcategories, topCategoryOf } from '../catalogue/catalogue.ts';
import { ABROAD, capital, localities, sectorCentre, sectors } from '../catalogue/places.ts';
import {
  highlightings,
  labels,
  packages,
  productIds,
  publicationDays,
  withoutBoosters,
} from '../catalogue/products.ts';
import type { Category } from '../catalogue/types.ts';
import { type Street, streets } from '../services/map/streets.ts';
import { blankServices, withDerivedFeatures } from '../store/adverts.ts';
import { day } from '../store/clock.ts';
import type { Account, Advert, FeatureValues, Price, Seconds } from '../store/types.ts';
import { accountId } from './accounts.ts';
import { setStages } from './advertStages.ts';
import { goods } from './goods.ts';
import { createOffer, describe } from './offers.ts';
import { createRandom, type Random } from './random.ts';
import { type RareAdvert, rareAdverts } from './rareAdverts.ts';
import { videoWith } from './video.ts';

const FLATS = 1404;

/** The number of adverts in large subcategories; others have one for each entry in `goods`. */
const advertCounts: Record<number, number> = { 659: 46, [FLATS]: 30, 1406: 9, 2501: 20 };

/** The subcategory of each advert, in random order. */
function shuffledCategories() {
  // The seed is fixed, so the order is repeatable. One number is drawn for each advert in turn, so
  // another entry in `goods` or a higher count shifts the numbers of those after it and gives ids
  // to other adverts.
  const random = createRandom(7);
  // The count comes from `advertCounts`, else from the length of the `goods` entry, else it is 0:
  // 659 gives 46 adverts, 660 gives three. The sort key is drawn once for each advert, because a
  // comparison that drew anew would be inconsistent.
  return subcategories
    .flatMap((category) =>
      Array<Category>(advertCounts[category.id] ?? goods[category.id]?.length ?? 0).fill(category),
    )
    .map((category) => ({ category, at: random.next() }))
    .sort((a, b) => a.at - b.at)
    .map(({ category }) => category);
}

/** Businesses by the subcategory in which they sell; private sellers sell anything. */
const specialists: Record<number, string> = {
  659: 'motors',
  660: 'motors',
  1404: 'casa-noua',
  1406: 'casa-noua',
  1410: 'casa-noua',
  2501: 'gadget-md',
  2511: 'gadget-md',
  2512: 'gadget-md',
  2561: 'fermierul',
  2562: 'fermierul',
};

function sellerOf(category: Category, accounts: Account[], random: Random): Account {
  // Work categories are recognised by their url, which takes precedence over the table.
  const specialist = category.url.startsWith('work') ? 'angajari' : specialists[category.id];
  // The chance is drawn only if there is a specialist, so a new entry in `specialists` also
  // changes the later random values of that subcategory's adverts. The login must exist among the
  // accounts.
  if (specialist && random.chance(0.45)) return accounts.find(({ login }) => login === specialist)!;
  // "vlad" gets his adverts in `setStages` instead, and "nou" is never drawn as a seller.
  return random.pick(accounts.filter(({ business, login }) => !business && !['vlad', 'nou'].includes(login)));
}

/** Further cars, with which the dealer has more than two pages of adverts. */
const dealerCars: RareAdvert[] = Array.from({ length: 8 }, () => ({
  login: 'motors',
  subcategoryId: 659,
  features: {},
}));

/** The hidden adverts of the shop "gadget-md": more than two pages. */
const HIDDEN_PHONES = 56;

/** A town's streets, or the four closest to the centre of a sector. */
function streetsAround(townId: number, sectorId?: number) {
  // `filter` makes a new array, so the sort below doesn't reorder the shared `streets`.
  const ofTown = streets.filter(({ locality }) => locality.id === townId);
  if (!sectorId) return ofTown;
  const [lat, lon] = sectorCentre(sectorId);
  // A degree of longitude is shorter than one of latitude here, hence the factor. Differences of
  // 0.03 in latitude and 0.05 in longitude give hypot(0.03, 0.034), about 0.045. The result is
  // only good for ranking.
  const distance = ({ centre }: Street) => Math.hypot(centre.lat - lat, (centre.lon - lon) * 0.68);
  return ofTown.sort((one, other) => distance(one) - distance(other)).slice(0, 4);
}

function placeOf(category: Category, title: string, random: Random): FeatureValues {
  // A locality named in the title wins over the random one, so that the text and the map agree.
  const named = localities.find((locality) => title.includes(locality.title.ro));
  // Evaluated even if the title names a town, which keeps the number of draws independent of that.
  const anyCity = random.chance(0.6) ? localities.find(({ id }) => id === capital)! : random.pick(localities);
  const city = named ?? anyCity;
  const sector = city.id === capital ? random.pick(sectors) : null;
  const around = streetsAround(city.id, sector?.id);
  // picked even if they aren't used, so that the advert's later random numbers stay the same
  const anyStreet = random.pick(around);
  const anyHouse = random.pick(anyStreet.houses);
  // many flats are in the same building, so that the map has clusters
  const isInBlock = random.chance(0.6) && category.id === FLATS;
  // The shared building is the ninth house of the first street: the closest one to the sector's
  // centre in the capital, the first listed one elsewhere. A street in that position needs at
  // least nine houses.
  const street = isInBlock ? around[0]! : anyStreet;
  const house = isInBlock ? street.houses[8]! : anyHouse;
  // Adverts abroad get no place at all. The return comes after the draws above, so they are used
  // up here too.
  if (category.id === ABROAD) return {};
  return {
    5: 12899,
    7: city.regionId,
    8: city.id,
    ...(sector && { 9: sector.id }),
    10: street.name.ro,
    11: house.number,
    3: { ...house.at, zoom: random.int(14, 17), bearing: 0, pitch: 0 },
  };
}

const photosOf = (category: Category, n: number, random: Random) => {
  const isVacancy = category.scene === 'job';
  // A vacancy has at most one photo; 4% of the other adverts have none. The names contain the
  // advert's number, so no two adverts share a photo.
  const count = isVacancy ? random.int(0, 1) : random.chance(0.04) ? 0 : random.int(1, 8);
  return Array.from({ length: count }, (_, i) => `${category.scene}-${n}-${i + 1}.jpg`);
};

/** The price before a reduction, for some adverts. */
const previousPrice = (price: Price | -1, random: Random) =>
  price !== -1 &&
  random.chance(0.08) && {
    1640: { value: Math.ceil(price.value * 1.15), unit: price.unit, mode: 'PM_FIXED' },
  };

/** A video, for some adverts with photos. */
const anyVideo = ([cover]: string[], random: Random) =>
  cover && random.chance(0.1) && { 15: { videos: [videoWith(cover)] } };

/** Whether the owner or an agency sells; undefined for a car dealer. */
const authorOf = ({ business }: Account, category: Category) => {
  if (!business) return 18893;
  return topCategoryOf(category).url === 'real-estate' ? 18894 : undefined;
};

/**
 * Changes the advert in place. The services are drawn independently, so one advert can have
 * several of them.
 */
function promote(advert: Advert, category: Category, now: Seconds, random: Random) {
  // One end for both the label and the highlighting. Draws of 3 and 7200 give three days and two
  // hours from now.
  const until = now + random.int(1, 6) * day + random.int(0, day);
  if (random.chance(0.14)) {
    // Labels restricted by `onlyIn` are left out, as the advert's category isn't compared with it
    // here.
    const label = random.pick(labels.filter(({ onlyIn }) => !onlyIn));
    advert.label = {
      productId: productIds.label,
      labelId: label.number,
      duration: 7,
      price: label.price * 7,
      activeUntil: until,
    };
  }
  if (random.chance(0.12)) {
    const { productId, price } = random.pick(highlightings);
    advert.highlighting = { productId, duration: 7, price: price * 7, activeUntil: until };
  }
  if (random.chance(0.1)) {
    const startedAt = now - random.int(0, 5) * day;
    const { alias, animation } = random.pick(packages);
    // Reads the photos from the features, so these must be filled in before `promote` runs.
    const photos = (advert.features[14] ?? []) as string[];
    advert.package = {
      // an animation needs two photos
      alias: animation && photos.length < 2 ? 'PACKAGE_ALIAS_LITE' : alias,
      state: 'AD_PRODUCT_STATE_ACTIVE',
      startedAt,
      renewAutomatically: random.chance(0.5),
    };
  }
  // The chance comes first, so a draw is made even where boosters aren't allowed. The start is
  // never before the posting: for an advert two days old, a draw of nine days gives two.
  if (random.chance(0.25) && !withoutBoosters.includes(category.id)) {
    advert.booster = {
      id: `b${advert.id}`,
      state: 'RUNNING',
      clickPrice: random.int(6, 20) * 10,
      dailyLimit: random.int(10, 50) * 100,
      period: random.pick([7, 14, 999]),
      republish: false,
      startedAt: Math.max(advert.posted, now - random.int(1, 12) * day),
      stoppedAt: null,
    };
  }
}

function createAdvert(
  n: number,
  category: Category,
  indexInCategory: number,
  accounts: Account[],
  now: Seconds,
  login?: string,
): Advert {
  // A generator for each advert keeps its values apart from how many numbers the others draw.
  const random = createRandom(1000 + n);
  const offer = createOffer(category, indexInCategory, random);
  // A given login skips the draws of `sellerOf`; an unknown one falls back to them.
  const seller = accounts.find((account) => account.login === login) ?? sellerOf(category, accounts, random);
  // Has to wait for the seller, and replaces whatever the offer held for this feature.
  if (category.features.includes(795)) offer.features[795] = authorOf(seller, category);
  // from two minutes to a month ago
  const posted = now - Math.floor(random.next() ** 1.5 * 31 * day) - 120;
  // `posted` is at least 120 seconds ago, so the range up to a minute ago is never empty. The
  // expiry counts from this time, not from the posting.
  const reseted = random.chance(0.3) ? random.int(posted, now - 60) : posted;
  const photos = photosOf(category, n, random);
  // Later spreads win over earlier ones with the same key, and a `false` from the optional parts
  // adds nothing. The calls draw from `random` in the order in which they are written.
  const advert: Advert = {
    id: String(90_100_000 + n),
    ownerId: seller.id,
    subcategoryId: category.id,
    state: 'AD_STATE_PUBLIC',
    posted,
    reseted,
    expire: reseted + publicationDays * day,
    features: withDerivedFeatures({
      1: offer.offerType,
      2: offer.price,
      ...offer.features,
      ...placeOf(category, offer.title.ro, random),
      12: offer.title,
      13: describe(offer, category, random),
      14: photos,
      ...anyVideo(photos, random),
      ...previousPrice(offer.price, random),
      16: { phone_numbers: seller.phones.map(({ number }) => number), without_number: false },
    }),
    ...blankServices(),
  };
  promote(advert, category, now, random);
  return advert;
}

export function createAdverts(accounts: Account[], now: Seconds, wanted?: number): Advert[] {
  const categories = shuffledCategories();
  const counts = new Map<number, number>();
  const adverts = Array.from({ length: wanted ?? categories.length }, (_, n) => {
    // If more adverts are wanted than there are categories in the list, it starts again, while the
    // counts go on.
    const category = categories[n % categories.length]!;
    const indexInCategory = counts.get(category.id) ?? 0;
    counts.set(category.id, indexInCategory + 1);
    return createAdvert(n + 1, category, indexInCategory, accounts, now);
  });
  // Must come before the additions, whose states and owners would otherwise be changed too.
  setStages(adverts, accounts, now);

  const additions = [...dealerCars, ...rareAdverts].map(({ login, subcategoryId, features, isOrphan }, i) => {
    const category = categoryById(subcategoryId)!;
    const advert = createAdvert(adverts.length + i + 1, category, i, accounts, now, login);
    // Replaces the random dates: the first addition is one day old, the tenth ten days. One that
    // is older than `publicationDays` would already be expired.
    const posted = now - (i + 1) * day;
    Object.assign(advert.features, features);
    if (isOrphan) advert.ownerId = accountId(accounts.length + 1);
    return Object.assign(advert, { posted, reseted: posted, expire: posted + publicationDays * day });
  });
  const created = [...adverts, ...additions];

  // at the end, so that the ids and contents of all other adverts stay the same
  const phones = categoryById(2501)!;
  // The numbers go on after `created`, so another rare advert shifts the ids of these phones. The
  // blank services come last in order to clear what `promote` has set.
  const hiddenPhones = Array.from({ length: HIDDEN_PHONES }, (_, i) => ({
    ...createAdvert(created.length + i + 1, phones, i, accounts, now, 'gadget-md'),
    state: 'AD_STATE_HIDDEN' as const,
    ...blankServices(),
  }));
  return [...created, ...hiddenPhones];
}
