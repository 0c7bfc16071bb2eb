/*
 * Checks how the query of a list's address becomes filters, sorting and search text, and then how
 * a whole link also gives its category. The first table calls the query parser directly; the
 * second goes through `parseCustomDeeplink`, which uses the same parser for lists.
 */
import { Unit } from '@/config/schemaTypes';
import { parseCustomDeeplink, parseFilterQueryParams } from './searchOfLink';

const entry = (filterId: number, op: string, ...features: object[]) => ({ filterId, op, features });

// Filters keep the operator of their first parameter: `fo_3_4` followed by `f_3_6` stays OR. A
// changed filter moves to the end, so `o_1_2`, `o_5_6`, `o_1_8` give filter 5 before filter 1. An
// empty value counts as the number 0.
it.each([
  [
    'options of two levels',
    'o_5_7=1,2&o_5_8=3',
    [entry(5, 'AND', { featureId: 7, optionIds: [1, 2] }, { featureId: 8, optionIds: [3] })],
  ],
  ['any of some features', 'fo_3_4=1&f_3_6=1', [entry(3, 'OR', { featureId: 4 }, { featureId: 6 })]],
  ['a feature', 'f_3_4=1', [entry(3, 'AND', { featureId: 4 })]],
  [
    'a range in euros',
    'from_9_11=100&to_9_11=500&unit_9_11=eur',
    [entry(9, 'AND', { featureId: 11, range: { min: 100, max: 500 }, unit: Unit.UnitEur })],
  ],
  [
    'a unit that comes first',
    'unit_9_11=usd&from_9_11=',
    [entry(9, 'AND', { featureId: 11, range: { min: 0 }, unit: Unit.UnitUsd })],
  ],
  ['one bound', 'to_9_11=500', [entry(9, 'AND', { featureId: 11, range: { max: 500 }, unit: Unit.UnitMdl })]],
  [
    'filters in the order in which they were last changed',
    'o_1_2=3&o_5_6=&o_1_8=9',
    [
      entry(5, 'AND', { featureId: 6, optionIds: [0] }),
      entry(1, 'AND', { featureId: 2, optionIds: [3] }, { featureId: 8, optionIds: [9] }),
    ],
  ],
  [
    'nothing from parameters that only look like filters',
    'from_app=1&f_source=mail&o_1_x=2&o_99999999999_1=1&constructor_1_2=3&page=2&from_9_11=abc&o_5_7=a',
    [],
  ],
  [
    'only the options that are numbers',
    'o_5_7=1,x,2',
    [entry(5, 'AND', { featureId: 7, optionIds: [1, 2] })],
  ],
])('reads %s', (_, query, filters) => {
  expect(parseFilterQueryParams(query)).toEqual({ filters, sort: 'date_desc', searchQuery: '' });
});

const found = { filters: [], sort: 'date_desc', searchQuery: '' };

// The lone `%` in `query=100%` can't be decoded, which discards the whole search, including the
// valid `o_5_7=1`. `/list/` is looked for before `/category/`, and a category link carries no
// search.
it.each([
  ['/ro/list/transport/cars', { categoryFullUrl: 'transport/cars', ...found }],
  [
    '/ro/list/cars/?query=dacia%20logan+1&sort_type=price_asc',
    { categoryFullUrl: 'cars/', ...found, sort: 'price_asc', searchQuery: 'dacia logan+1' },
  ],
  ['/ro/list/cars?o_5_7=1&query=100%', { categoryFullUrl: 'cars', ...found }],
  ['/ro/list/category/cars', { categoryFullUrl: 'category/cars', ...found }],
  ['/ro/category/transport/cars?filters=abc', { categoryFullUrl: 'transport/cars' }],
  ['/ro/about', undefined],
])('reads the search of %s', (path, expected) => {
  expect(parseCustomDeeplink(path)).toEqual(expected);
});
