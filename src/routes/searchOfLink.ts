import { type Ads_FiltersValue, type Ads_FilterValue, FilterOp, Unit } from '@/config/schemaTypes';
import type { ScreenNamesEnum } from '@/config/screenNames';
import type { ParamsOf } from '@/config/screenParams';

type LinkedSearch = { filters: Ads_FiltersValue[]; sort: string; searchQuery: string };

const emptySearch: LinkedSearch = { filters: [], sort: 'date_desc', searchQuery: '' };

// one invalid id makes the gateway refuse the whole search
const MAX_ID = 2 ** 31 - 1;
const isId = (id: number) => Number.isInteger(id) && id >= 0 && id <= MAX_ID;
const idIn = (text = '') => (/^\d+$/.test(text) && isId(Number(text)) ? Number(text) : undefined);

/** Reads the value of a parameter. Undefined if the value is invalid. */
type Reader = (value: string) => Partial<Ads_FilterValue> | undefined;

const readOptions: Reader = (value) => {
  const optionIds = value.split(',').map(Number).filter(isId);
  return optionIds.length ? { optionIds } : undefined;
};

/** Parameters that add a characteristic to a filter, as "o_FILTER_CHARACTERISTIC". */
const choiceReaders = new Map<string, { op: FilterOp; read: Reader }>([
  ['o', { op: FilterOp.And, read: readOptions }],
  ['f', { op: FilterOp.And, read: () => ({}) }],
  ['fo', { op: FilterOp.Or, read: () => ({}) }],
]);

const boundReader =
  (bound: 'min' | 'max'): Reader =>
  (value) =>
    Number.isFinite(Number(value)) ? { range: { [bound]: Number(value) } } : undefined;

const units = new Map([
  ['eur', Unit.UnitEur],
  ['usd', Unit.UnitUsd],
]);

/** Parameters that each set a part of a range: "from", "to" and "unit" of the same characteristic belong together. */
const rangeReaders = new Map<string, Reader>([
  ['from', boundReader('min')],
  ['to', boundReader('max')],
  ['unit', (value) => ({ unit: units.get(value) ?? Unit.UnitMdl })],
]);

/** Adds a parameter to the filters. A filter that is changed again moves to the end. */
function withParameter(filters: Ads_FiltersValue[], name: string, value: string): Ads_FiltersValue[] {
  const [kind = '', filter, feature] = name.split('_');
  const filterId = idIn(filter);
  const featureId = idIn(feature);
  if (filterId === undefined || featureId === undefined) return filters;

  const previous = filters.find((entry) => entry.filterId === filterId);
  const others = filters.filter((entry) => entry !== previous);
  const choice = choiceReaders.get(kind);
  const parsed = (choice?.read ?? rangeReaders.get(kind))?.(decodeURIComponent(value));
  if (!parsed) return filters;

  if (choice) {
    const features = [...(previous?.features ?? []), { featureId, ...parsed }];
    return [...others, { filterId, op: choice.op, ...previous, features }];
  }
  const ranged: Partial<Ads_FilterValue> = previous?.features[0] ?? { unit: Unit.UnitMdl };
  const range = { ...ranged.range, ...parsed.range };
  return [
    ...others,
    { filterId, op: FilterOp.And, ...previous, features: [{ ...ranged, ...parsed, featureId, range }] },
  ];
}

function readQuery(query: string): LinkedSearch {
  const found = { ...emptySearch };
  for (const parameter of query.split('&')) {
    const [name = '', value = ''] = parameter.split('=');
    if (name === 'query') found.searchQuery = decodeURIComponent(value);
    else if (name === 'sort_type') found.sort = value;
    else found.filters = withParameter(found.filters, name, value);
  }
  return found;
}

/** The search in the query of a list's address. A wrongly encoded query gives an empty search. */
export function parseFilterQueryParams(query = '') {
  try {
    return readQuery(query);
  } catch {
    return emptySearch;
  }
}

/** The category and the search in a link to one of the site's lists or categories. Undefined for other links. */
export function parseCustomDeeplink(link: string): ParamsOf<ScreenNamesEnum.DEEPLINK_NAVIGATION> | undefined {
  const [path = '', query] = link.split('?');
  const list = path.split('/list/')[1];
  if (list !== undefined) return { categoryFullUrl: list, ...parseFilterQueryParams(query) };
  const categoryFullUrl = path.split('/category/')[1];
  return categoryFullUrl === undefined ? undefined : { categoryFullUrl };
}
