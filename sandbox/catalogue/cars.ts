import { moreCars } from './moreCars.ts';
import { options } from './options.ts';
import type { Option } from './types.ts';

/** Models by brand, with their generations. */
const table: Record<string, Record<string, string[]>> = {
  '*Dacia': {
    Logan: ['I (2004–2012)', 'II (2012–2020)', 'III (2020–)'],
    Duster: ['I (2010–2017)', 'II (2017–)'],
    Sandero: ['II (2012–2020)', 'III (2020–)'],
  },
  '*Volkswagen': {
    Golf: ['VI (2008–2012)', 'VII (2012–2019)', 'VIII (2019–)'],
    Passat: ['B7 (2010–2014)', 'B8 (2014–2023)'],
    Tiguan: ['I (2007–2016)', 'II (2016–)'],
  },
  '*Toyota': {
    Corolla: ['XI (2013–2018)', 'XII (2018–)'],
    RAV4: ['IV (2012–2018)', 'V (2018–)'],
    Prius: ['III (2009–2015)', 'IV (2015–2022)'],
  },
  '*Skoda': {
    Octavia: ['II (2004–2013)', 'III (2013–2020)', 'IV (2020–)'],
    Superb: ['II (2008–2015)', 'III (2015–2023)'],
    Fabia: ['II (2007–2014)', 'III (2014–2021)'],
  },
  '*BMW': {
    'Seria 3': ['F30 (2011–2019)', 'G20 (2018–)'],
    'Seria 5': ['F10 (2010–2016)', 'G30 (2016–2023)'],
    X5: ['F15 (2013–2018)', 'G05 (2018–)'],
  },
  '*Mercedes-Benz': {
    'Clasa C': ['W204 (2007–2014)', 'W205 (2014–2021)'],
    'Clasa E': ['W212 (2009–2016)', 'W213 (2016–2023)'],
    Sprinter: ['W906 (2006–2018)', 'W907 (2018–)'],
  },
  Audi: {
    A4: ['B8 (2007–2015)', 'B9 (2015–)'],
    A6: ['C7 (2011–2018)', 'C8 (2018–)'],
    Q5: ['I (2008–2017)', 'II (2017–)'],
  },
  Renault: {
    Megane: ['III (2008–2016)', 'IV (2016–)'],
    Clio: ['IV (2012–2019)', 'V (2019–)'],
    Kangoo: ['II (2008–2021)'],
  },
  Hyundai: { Tucson: ['III (2015–2020)', 'IV (2020–)'], i30: ['II (2012–2017)', 'III (2017–)'] },
  Honda: { Civic: ['IX (2011–2015)', 'X (2015–2021)'], 'CR-V': ['IV (2011–2016)', 'V (2016–2022)'] },
  Nissan: { Qashqai: ['I (2006–2013)', 'II (2013–2021)'], Leaf: ['I (2010–2017)', 'II (2017–)'] },
  Ford: { Focus: ['III (2010–2018)', 'IV (2018–)'], Transit: ['V (2013–)'] },
};

const ownBrands = options(30000, Object.keys(table));

const ownModels = Object.values(table).flatMap((byModel, i) =>
  options(31000 + i * 10, Object.keys(byModel), ownBrands[i]!.id),
);

export const generations: Option[] = Object.values(table)
  .flatMap((byModel) => Object.values(byModel))
  .flatMap((names, i) => options(33000 + i * 10, names, ownModels[i]!.id));

const MORE = 1_000_000;
const MOST_MODELS = 1000;
const more = moreCars
  .trim()
  .split('\n')
  .map((line, i) => {
    const [name = '', names = ''] = line.split(': ');
    const known = ownBrands.find(({ title }) => title.ro === name);
    const brand = known ?? options(MORE + i, [name])[0]!;
    return { brand, models: options(MORE + (i + 1) * MOST_MODELS, names.split(', '), brand.id) };
  });
export const brands: Option[] = [...new Set([...ownBrands, ...more.map(({ brand }) => brand)])];

export const models: Option[] = [...ownModels, ...more.flatMap((entry) => entry.models)];

/** Whether the seed may use the brand or model: there are adverts for these alone. */
export const hasAdverts = ({ id }: Option) => id < MORE;
