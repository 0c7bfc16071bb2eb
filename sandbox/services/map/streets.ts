/*
 * Builds the streets and houses of all towns once, when the module loads. The capital has listed
 * streets with fixed centres; other towns share a list of usual names, placed around the town's
 * centre. Offsets, lengths and directions come from `hash` of ids, not from stored data, so
 * changing an id also moves or reshapes what is derived from it. The map's layers and the address
 * searches both read the result.
 */
import { capital, localities } from '../../catalogue/places.ts';
import { hash } from '../../seed/random.ts';
import type { Text } from '../../store/types.ts';

/**
 * Coordinates have names here; GeoJSON pairs, with longitude first, are made where the data is
 * sent.
 */
export type Point = { lat: number; lon: number };
export type Locality = (typeof localities)[number];
/**
 * `number` is a text because of numbers such as "16/1".
 */
export type House = { number: string; at: Point };
/**
 * The order of `houses` matters: sides alternate along the street. The land layers rely on this
 * when they take the direction from houses 0 and 2, and the middle line from the pairs at both
 * ends.
 */
export type Street = { id: string; locality: Locality; name: Text; centre: Point; houses: House[] };

/** The capital's streets with their centres. */
const capitalStreets: [string, number, number][] = [
  ['bd. Ștefan cel Mare și Sfînt|бул. Штефан чел Маре ши Сфынт', 47.0245, 28.8353],
  ['str. Alba Iulia|ул. Алба-Юлия', 47.0395, 28.77],
  ['bd. Dacia|бул. Дачия', 46.983, 28.86],
  ['str. Ion Creangă|ул. Ион Крянгэ', 47.033, 28.7905],
  ['str. Alecu Russo|ул. Алеку Руссо', 47.045, 28.89],
  ['bd. Moscova|бул. Московский', 47.053, 28.865],
  ['str. Independenței|ул. Индепенденцей', 46.989, 28.856],
  ['str. Mihai Eminescu|ул. Михай Эминеску', 47.023, 28.841],
  ['str. Vasile Alecsandri|ул. Василе Александри', 47.02, 28.84],
  ['str. Albișoara|ул. Албишоара', 47.032, 28.848],
  ['str. București|ул. Букурешть', 47.0245, 28.828],
  ['str. 31 August 1989|ул. 31 Августа 1989', 47.024, 28.83],
  ['str. Alexei Mateevici|ул. Алексей Матеевич', 47.019, 28.823],
  ['str. Columna|ул. Колумна', 47.029, 28.837],
  ['str. Tighina|ул. Тигина', 47.017, 28.844],
  ['str. Armenească|ул. Армянская', 47.019, 28.843],
  ['str. Ismail|ул. Измаил', 47.02, 28.85],
  ['str. Kiev|ул. Киевская', 47.05, 28.863],
  ['str. Calea Ieșilor|ул. Каля Ешилор', 47.043, 28.801],
  ['bd. Mircea cel Bătrîn|бул. Мирча чел Бэтрын', 47.05, 28.899],
  ['str. Igor Vieru|ул. Игор Виеру', 47.048, 28.887],
  ['bd. Traian|бул. Траян', 46.985, 28.848],
  ['str. Sarmizegetusa|ул. Сармизеджетуса', 46.98, 28.872],
  ['str. Nicolae Testemițanu|ул. Николае Тестемицану', 46.996, 28.83],
  ['str. Ceucari|ул. Чеукарь', 47.065, 28.859],
  ['bd. Decebal|бул. Дечебал', 46.993, 28.857],
  ['str. Studenților|ул. Студенцилор', 47.06, 28.863],
  ['bd. Grigore Vieru|бул. Григоре Виеру', 47.033, 28.838],
  ['str. Ginta Latină|ул. Джинта Латинэ', 47.044, 28.895],
];

/** Streets that nearly every other town has. */
const usualStreets = [
  'str. Ștefan cel Mare|ул. Штефан чел Маре',
  'str. Independenței|ул. Индепенденцей',
  'str. Mihai Eminescu|ул. Михай Эминеску',
  'str. Ion Creangă|ул. Ион Крянгэ',
  'str. Alexandru cel Bun|ул. Александру чел Бун',
  'str. Păcii|ул. Пэчий',
  'str. 31 August 1989|ул. 31 Августа 1989',
  'str. Vasile Lupu|ул. Василе Лупу',
  'str. Gării|ул. Гэрий',
  'str. Livezilor|ул. Ливезилор',
];

/**
 * Six decimals keep a position to about a tenth of a metre.
 */
const rounded = (degrees: number) => Number(degrees.toFixed(6));

/** Houses along a straight street, even numbers on one side. */
const housesOf = (id: string, centre: Point): House[] => {
  // A hash of 0.5 gives 30 + 60 = 90 houses. The minimum of 30 also guarantees the few houses that
  // the land layers read by index.
  const count = 30 + Math.floor(hash(id) * 120);
  // Half a turn covers all directions, since a line turned by 180 degrees is the same line.
  const angle = hash(`${id} angle`) * Math.PI;
  return Array.from({ length: count }, (_, i) => {
    // Subtracting half the count puts the centre in the middle: with 90 houses, `along` runs from
    // -0.0054 to 0.00528 degrees, or about 600 metres each way.
    const along = (i - count / 2) * 0.00012;
    // Each side is about 13 metres from the middle line.
    const aside = i % 2 === 0 ? 0.00012 : -0.00012;
    // Index 15 is number "16", and index 16 becomes "16/1" instead of "17", so numbers stay unique
    // within a street. The factor 1.45 stretches longitude, whose degrees are shorter than those
    // of latitude, so that streets keep their shape at every angle.
    return {
      number: i % 17 === 16 ? `${i}/1` : String(i + 1),
      at: {
        lat: rounded(centre.lat + along * Math.sin(angle) + aside * Math.cos(angle)),
        lon: rounded(centre.lon + along * Math.cos(angle) * 1.45 - aside * Math.sin(angle) * 1.45),
      },
    };
  });
};

const streetOf = (locality: Locality, place: number, names: string, centre: Point): Street => {
  // A name without "|" is used for both languages.
  const [ro = '', ru = ro] = names.split('|');
  // Padding keeps ids of different streets apart: place 7 in town 5 gives "5007". This holds for
  // up to 1000 streets in a town.
  const id = `${locality.id}${String(place).padStart(3, '0')}`;
  return { id, locality, name: { ro, ru }, centre, houses: housesOf(id, centre) };
};

/**
 * The index in the list is part of the id, so a name inserted in the middle changes the ids and
 * houses of the streets after it. Add new names at the end. The two hashes use swapped texts so
 * that latitude and longitude don't shift together.
 */
export const streets: Street[] = localities.flatMap((locality) =>
  locality.id === capital
    ? capitalStreets.map(([names, lat, lon], i) => streetOf(locality, i, names, { lat, lon }))
    : usualStreets.map((names, i) =>
        streetOf(locality, i, names, {
          lat: rounded(locality.lat + (hash(`${locality.id} ${i}`) - 0.5) * 0.02),
          lon: rounded(locality.lon + (hash(`${i} ${locality.id}`) - 0.5) * 0.03),
        }),
      ),
);
