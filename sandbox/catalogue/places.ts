/*
 * Derives region, locality and sector options, along with map coordinates, from hand-written
 * tables. A locality's parentId is its region and a sector's is the capital, so the lists form a
 * chain from region down to sector. Titles stay joined in the tables until options splits them and
 * reads the star.
 */
import { options } from './options.ts';
import type { Option } from './types.ts';

/** The capital as an option of the region (feature 7) and of the locality (feature 8). */
const capitalRegion = 12900;
/**
 * Both the locality's id in the table and the parent of all sectors, so the two stay linked if it
 * changes.
 */
export const capital = 13859;

/** The subcategory of real estate abroad: its adverts have no address, since all places here are in the country. */
export const ABROAD = 6655;

type Locality = { id: number; regionId: number; title: { ro: string; ru: string }; lat: number; lon: number };

// region: "Romanian|Russian", then its localities with latitude and longitude
const regionTable: [number, string, [number, string, number, number][]][] = [
  [
    capitalRegion,
    '*Chișinău mun.|Кишинев мун.',
    [
      [capital, '*Chișinău|Кишинев', 47.0245, 28.8322],
      [13860, 'Codru|Кодру', 46.9755, 28.8208],
      [13861, 'Durlești|Дурлешты', 47.0178, 28.7625],
      [13862, 'Stăuceni|Стэучень', 47.0875, 28.8708],
      [13863, 'Cricova|Криково', 47.1386, 28.8617],
    ],
  ],
  [12901, '*Bălți mun.|Бельцы мун.', [[13870, '*Bălți|Бельцы', 47.7617, 27.9289]]],
  [12902, 'Cahul|Кагул', [[13871, 'Cahul|Кагул', 45.9075, 28.1944]]],
  [12903, 'Comrat|Комрат', [[13872, 'Comrat|Комрат', 46.3003, 28.6572]]],
  [12904, 'Edineț|Единцы', [[13873, 'Edineț|Единцы', 48.1717, 27.3019]]],
  [12905, 'Hîncești|Хынчешты', [[13874, 'Hîncești|Хынчешты', 46.8303, 28.5906]]],
  [12906, 'Ialoveni|Яловены', [[13875, 'Ialoveni|Яловены', 46.9431, 28.7833]]],
  [12907, '*Orhei|Орхей', [[13876, 'Orhei|Орхей', 47.3831, 28.8231]]],
  [12908, 'Soroca|Сороки', [[13877, 'Soroca|Сороки', 48.1558, 28.2975]]],
  [12909, 'Strășeni|Страшены', [[13878, 'Strășeni|Страшены', 47.1414, 28.6075]]],
  [12910, '*Ungheni|Унгены', [[13879, 'Ungheni|Унгены', 47.2108, 27.8006]]],
  [12911, 'Criuleni|Криуляны', [[13880, 'Criuleni|Криуляны', 47.2131, 29.1592]]],
];

/**
 * Gives a single entry an explicit id by making it the first number of a one-item list, since ids
 * in regionTable are written out.
 */
const titled = (id: number, entry: string, parentId?: number): Option => ({
  ...options(id, [entry], parentId)[0]!,
});

export const regions: Option[] = regionTable.map(([id, title]) => titled(id, title));

export const localityOptions: Option[] = regionTable.flatMap(([regionId, , places]) =>
  places.map(([id, title]) => titled(id, title, regionId)),
);

/**
 * Ids follow from position, 15000 to 15006, and sectorCentre relies on that, so a new sector needs
 * its centre at the same index in sectorCentres.
 */
export const sectors: Option[] = options(
  15000,
  [
    '*Centru|Центр',
    '*Botanica|Ботаника',
    '*Buiucani|Буюканы',
    '*Ciocana|Чеканы',
    '*Rîșcani|Рышкановка',
    'Telecentru|Телецентр',
    'Poșta Veche|Старая Почта',
  ],
  capital,
);

/** The centre of each sector, in the order of `sectors`. */
const sectorCentres: [number, number][] = [
  [47.0257, 28.8306],
  [46.9876, 28.8578],
  [47.0353, 28.7901],
  [47.0441, 28.8872],
  [47.0487, 28.8568],
  [46.9982, 28.8125],
  [47.0672, 28.8714],
];

/**
 * Keeps the order of localityOptions, but carries coordinates and regionId in place of isTop and
 * parentId.
 */
export const localities: Locality[] = regionTable.flatMap(([regionId, , places]) =>
  places.map(([id, title, lat, lon]) => ({ id, regionId, title: titled(id, title).title, lat, lon })),
);

/**
 * Works by position: 15002 gives index 2, the centre of Buiucani. The id must be one of those in
 * sectors.
 */
export const sectorCentre = (sectorId: number) => sectorCentres[sectorId - 15000]!;
