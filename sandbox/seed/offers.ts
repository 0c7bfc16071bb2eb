/*
 * Makes up what one advert offers: title, price, offer type and feature values. createOffer
 * chooses a builder by category; the builder lets ownValues draw the features, then overwrites or
 * supplements those that must agree with the rest of the offer. describe comes afterwards, as it
 * reads the finished title and features. Apart from features added later, the draws come from the
 * Random passed in, so their number and order affect whatever is drawn from it next.
 */
import { hasAdverts, models } from '../catalogue/cars.ts';
import { commonFeatures, ownFeatures } from '../catalogue/catalogue.ts';
import { featureById, optionById } from '../catalogue/features.ts';
import type { Category, FeatureDefinition, Option } from '../catalogue/types.ts';
import { titleOfFlat } from '../store/adverts.ts';
import type { FeatureValues, Price, Text } from '../store/types.ts';
import { type Facts, factsOfCar, withFacts } from './facts.ts';
import { goods } from './goods.ts';
import { createRandom, hash, type Random } from './random.ts';

/** What an advert offers: its content without seller, place and dates. */
export type Offer = { title: Text; price: Price | -1; offerType: number; features: FeatureValues };

/** Realistic ranges for features whose allowed range is far wider. */
const usualRanges: Record<number, [number, number]> = {
  19: [2005, 2026],
  103: [1000, 3000],
  104: [12_000, 280_000],
  107: [70, 320],
  244: [30, 140],
  245: [4, 30],
  248: [1, 9],
  249: [9, 16],
  250: [2, 3],
  405: [13, 65],
  408: [2, 36],
  409: [20, 5000],
  588: [1, 5],
};

/**
 * Draws one value in the shape its feature type needs. Undefined means that the advert lacks the
 * feature, and ownValues then leaves the key out.
 */
function anyValue(definition: FeatureDefinition, values: FeatureValues, random: Random): unknown {
  const [min, max] = usualRanges[definition.id] ?? [1, 10];
  switch (definition.type) {
    case 'FEATURE_OPTIONS': {
      // A child option must belong to the parent option already drawn, as a model belongs to its
      // brand. This works only if the parent comes earlier in the feature order; without a parent
      // value, options of all parents qualify.
      const parent = definition.parentId && values[definition.parentId];
      const list = definition.options.filter(
        (option) => hasAdverts(option) && (!parent || option.parentId === parent),
      );
      return list.length > 0 ? random.pick(list).id : undefined;
    }
    case 'FEATURE_BOOLEAN':
      // False is never stored: a boolean feature is either true or absent.
      return random.chance(0.5) || undefined;
    case 'FEATURE_INT':
      return random.int(min, max);
    case 'FEATURE_FLOAT':
      // Gives one decimal: the range [2, 3] draws a whole number from 20 to 30 and returns 2.0 to
      // 3.0.
      return random.int(min * 10, max * 10) / 10;
    case 'FEATURE_INT_UNIT':
    case 'FEATURE_FLOAT_UNIT':
      return { value: random.int(min, max), unit: definition.units?.[0] };
    default:
      return undefined;
  }
}

/**
 * Fills the category's features in their listed order, so that later ones can depend on earlier
 * ones. Given values stay as they are and use up no random number.
 */
const ownValues = (category: Category, random: Random, given: FeatureValues = {}): FeatureValues => {
  const values = { ...given };
  for (const definition of ownFeatures(category)) {
    if (definition.id in given) continue;
    // a feature that is added later leaves the random numbers of the others as they were
    const featureRandom = definition.isAddedLater
      ? createRandom(2 ** 32 * hash(`${definition.id} ${JSON.stringify(values)}`))
      : random;
    const value = anyValue(definition, values, featureRandom);
    if (value !== undefined) values[definition.id] = value;
  }
  return values;
};

/**
 * Works only for a feature that holds an option id. The builders read titles from the result at
 * once, so the features they ask for must have been filled.
 */
const optionIn = (values: FeatureValues, id: number): Option => optionById(values[id] as number)!;
/**
 * Rounds to a multiple of step but never below one step: 20 with step 50 gives 50, not 0.
 */
const round = (value: number, step: number) => Math.max(step, Math.round(value / step) * step);

const octavia = models.find(({ title }) => title.ro === 'Octavia')!;

/**
 * Draws the features first, then replaces year and mileage so that they fit the generation and
 * each other. Both price and mileage follow from the age, which depends on the current calendar
 * year, so the same seed gives other figures next year.
 */
function carOffer(category: Category, indexInCategory: number, random: Random): Offer {
  // ana has saved a search for this model, so it needs results
  const given: FeatureValues = indexInCategory % 9 === 4 ? { 20: octavia.parentId, 21: octavia.id } : {};
  const features = ownValues(category, random, given);
  const generation = optionIn(features, 2095);
  // Years come from the generation's title: "2013 - 2020" gives 2013 and 2020, a lone "2015" gives
  // 2015 to 2025, and no year gives 2010 to 2025.
  const [from = 2010, to = 2025] = (generation.title.ro.match(/\d{4}/g) ?? []).map(Number);
  // The inner maximum keeps the range valid when a generation starts after the default end, for
  // example in 2026.
  const year = random.int(from, Math.max(from, to));
  // Adding 1 makes a car of the current year count as one year old, so it already has some mileage
  // and a reduced price.
  const age = new Date().getFullYear() + 1 - year;
  features[19] = year;
  features[104] = { value: round(age * random.int(9000, 19_000), 1000), unit: 'UNIT_KILOMETER' };
  const brand = optionIn(features, 20).title.ro;
  // The price falls by 13% per year of age: a Dacia aged 5 costs 17,000 * 0.87 ** 5, about 8473,
  // rounded to 8450. Brands not listed start from 29,000.
  const newPrice = { Dacia: 17_000, BMW: 52_000, 'Mercedes-Benz': 55_000, Audi: 48_000 }[brand] ?? 29_000;
  const model = optionIn(features, 21).title.ro;
  const title = `${brand} ${model}`;
  return {
    title: { ro: title, ru: title },
    price: {
      value: round(newPrice * 0.87 ** age, 50),
      unit: 'UNIT_EUR',
      mode: 'PM_FIXED',
      bargain: random.chance(0.4),
    },
    offerType: 776,
    features: withFacts(features, category, factsOfCar(model, optionIn(features, 151).title.ro)),
  };
}

/**
 * Derives area and price from the number of rooms. A flat with 2 rooms gets 36 m² plus 12 to 30,
 * so 48 to 66 m²; a house draws its area independently.
 */
function homeOffer(category: Category, random: Random): Offer {
  const features = ownValues(category, random);
  const isHouse = category.id === 1406;
  const rooms = isHouse ? random.int(3, 6) : random.int(1, 4);
  const area = isHouse ? random.int(80, 260) : rooms * 18 + random.int(12, 30);
  const toRent = !isHouse && random.chance(0.3);
  // Has to happen before titleOfFlat receives the features, or the title would be made from the
  // values drawn at first.
  Object.assign(features, { 588: rooms, 244: { value: area, unit: 'UNIT_METER_SQUARE' } });
  if (isHouse) features[249] = random.int(1, 3);
  const perMetre = random.int(900, isHouse ? 1300 : 1750);
  // At 50 m², rent is 300 to 500 and a sale at 1200 per metre is 60,000. The price per metre is
  // drawn for rent as well, so the choice between rent and sale does not shift later draws here.
  const value = toRent ? round(area * random.int(6, 10), 10) : round(perMetre * area, 100);
  // Only such flats or houses for sale get a down payment of 30%, rounded to 500: 61,300 gives
  // 18,390, which becomes 18,500.
  const isNew = !toRent && features[852] === 8520;
  return {
    title: isHouse
      ? { ro: `Casă cu ${rooms} camere, ${area} m²`, ru: `Дом, комнат: ${rooms}, ${area} м²` }
      : titleOfFlat(features),
    price: {
      value,
      unit: 'UNIT_EUR',
      mode: 'PM_FIXED',
      bargain: random.chance(0.3),
      ...(isNew && { down_payment: round(value * 0.3, 500) }),
    },
    offerType: toRent ? 912 : 776,
    features,
  };
}

function phoneOffer(category: Category, random: Random): Offer {
  const features = ownValues(category, random);
  const memory = optionIn(features, 403).title.ro;
  const title = `${optionIn(features, 401).title.ro} ${optionIn(features, 402).title.ro}, ${memory}`;
  return {
    title: { ro: title, ru: title },
    price: {
      value: round(random.int(1500, 16_000), 50),
      unit: 'UNIT_MDL',
      mode: 'PM_FIXED',
      bargain: random.chance(0.5),
    },
    offerType: random.chance(0.1) ? 23725 : 776,
    features,
  };
}

const CONDITION = 593;

/** "Service" or "vacancy" in these categories; everything else is for sale. */
const offerTypeOf = (category: Category) => {
  // The test is for the start of the address, because "fireworks" also contains "work" but offers
  // no jobs.
  if (category.url.startsWith('work')) return 916;
  return [2571, 2572, 2573, 6640, 6681].includes(category.id) ? 913 : 776;
};

/**
 * Takes the goods of a category in turn. The category needs at least one entry in goods, since an
 * empty list leaves nothing to destructure.
 */
function goodsOffer(category: Category, indexInCategory: number, random: Random): Offer {
  const list = goods[category.id] ?? [];
  const [titles, value, currency, facts] = list[indexInCategory % list.length]!;
  // A title without "|" serves for both languages.
  const [ro = '', ru = ro] = titles.split('|');
  const offerType = offerTypeOf(category);
  const unit = `UNIT_${currency}` as Price['unit'];
  // The first pass through the list keeps the listed prices; repeats vary by a factor from 0.7 up
  // to 1.3, so 2000 becomes something between 1400 and 2600.
  const variedValue =
    indexInCategory < list.length ? value : round(value * (0.7 + random.next() * 0.6), value > 1000 ? 50 : 1);
  // A listed value of 0 means no price and becomes -1. Sales have a fixed price, whereas services
  // and jobs have a starting price per service or month.
  const price: Price | -1 =
    value === 0
      ? -1
      : offerType === 776
        ? { value: variedValue, unit, mode: 'PM_FIXED', bargain: random.chance(0.3) }
        : {
            value: variedValue,
            unit,
            mode: 'PM_FROM',
            measurement: offerType === 916 ? 'UNIT_MONTH' : 'UNIT_SERVICE',
          };
  const features = ownValues(category, random);
  // the goods in the list are all in working order
  const isForParts = features[CONDITION] && optionIn(features, CONDITION).title.ro === 'Pentru piese';
  // The entry's own facts are spread after this one, so they win if they name Starea too.
  const used: Facts = isForParts ? { Starea: 'Folosit' } : {};
  return {
    title: { ro, ru },
    price,
    offerType,
    features: withFacts(features, category, { ...used, ...facts }),
  };
}

export function createOffer(category: Category, indexInCategory: number, random: Random): Offer {
  if (category.id === 659) return carOffer(category, indexInCategory, random);
  if (category.id === 1404 || category.id === 1406) return homeOffer(category, random);
  if (category.id === 2501) return phoneOffer(category, random);
  return goodsOffer(category, indexInCategory, random);
}

/** Writes the description from the advert's features. */
export function describe({ title, features }: Offer, category: Category, random: Random): Text {
  // Names at most five filled option features, in the category's order. It draws nothing, so both
  // languages list the same features.
  const say = (lang: keyof Text) =>
    ownFeatures(category)
      .filter(
        ({ id, type }) => type === 'FEATURE_OPTIONS' && features[id] && !commonFeatures.offer.includes(id),
      )
      .slice(0, 5)
      .map(({ id }) => `${featureById(id)!.title[lang]}: ${optionIn(features, id).title[lang]}.`)
      .join(' ');
  const close = random.pick([
    { ro: 'Detalii la telefon sau în mesaje.', ru: 'Подробности по телефону или в сообщениях.' },
    { ro: 'Se poate vedea în orice zi după ora 17:00.', ru: 'Можно посмотреть в любой день после 17:00.' },
    { ro: 'Răspund repede, sunați cu încredere!', ru: 'Отвечаю быстро, звоните!' },
  ]);
  return {
    ro: `${title.ro}. ${say('ro')}\n${close.ro}`,
    ru: `${title.ru}. ${say('ru')}\n${close.ru}`,
  };
}
