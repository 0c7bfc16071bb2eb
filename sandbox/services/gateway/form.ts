import { commonFeatures, ownFeatures, topCategoryOf } from '../../catalogue/catalogue.ts';
import { featureById, offerTypes } from '../../catalogue/features.ts';
import type { Category, FeatureDefinition, Option } from '../../catalogue/types.ts';
import type { Advert, Text } from '../../store/types.ts';

type Group = { title: Text; collapsed: string; features: FeatureDefinition[] };

const all = (ids: number[]) => ids.flatMap((id) => featureById(id) ?? []);

const isVacancy = (category: Category) => topCategoryOf(category).id === 6146;
const isService = (category: Category) => [2571, 2572, 2573, 6640, 6681].includes(category.id);

export function offerTypesOf(category: Category): Option[] {
  const allowed = isVacancy(category)
    ? [916, 917]
    : isService(category)
      ? [913]
      : topCategoryOf(category).id === 270
        ? [776, 777, 778, 912]
        : [776, 777, 778, 23725];
  return offerTypes.filter(({ id }) => allowed.includes(id));
}

/** The advert form of a subcategory, group by group. */
export function formGroups(category: Category): Group[] {
  const own = ownFeatures(category);
  const plain = 'CONTROL_GROUP_COLLAPSE_OPTION_UNCOLLAPSED';
  const groups: Group[] = [
    {
      title: { ro: 'Tipul ofertei', ru: 'Тип предложения' },
      collapsed: plain,
      features: all(commonFeatures.offer),
    },
    {
      title: { ro: 'Text', ru: 'Текст' },
      collapsed: 'CONTROL_GROUP_COLLAPSE_LANGUAGE_SWITCHER',
      features: all(commonFeatures.text),
    },
    {
      title: { ro: 'Caracteristici', ru: 'Характеристики' },
      collapsed: plain,
      features: own.filter(({ control }) => control !== 'CONTROL_TYPE_CHECK_BOX'),
    },
    {
      title: { ro: 'Dotări', ru: 'Комплектация' },
      collapsed: 'CONTROL_GROUP_COLLAPSE_OPTION_COLLAPSED',
      features: own.filter(({ control }) => control === 'CONTROL_TYPE_CHECK_BOX'),
    },
    {
      title: { ro: 'Foto și video', ru: 'Фото и видео' },
      collapsed: plain,
      features: all(commonFeatures.media),
    },
    {
      title: { ro: 'Prețul', ru: 'Цена' },
      collapsed: plain,
      features: all(commonFeatures.price).map((definition) => ({
        ...definition,
        required: definition.required && !category.priceOptional,
      })),
    },
    { title: { ro: 'Adresa', ru: 'Адрес' }, collapsed: plain, features: all(commonFeatures.place) },
    {
      title: { ro: 'Contacte', ru: 'Контакты' },
      collapsed: 'CONTROL_GROUP_COLLAPSE_OPTION_NON_COLLAPSABLE',
      features: all(commonFeatures.contacts),
    },
  ];
  return groups.filter(({ features }) => features.length > 0);
}

/** What an advert of a category can give its price for, when it isn't fixed. */
function measurementsOf(category: Category) {
  if (isVacancy(category)) return ['UNIT_MONTH', 'UNIT_HOUR'];
  if (isService(category)) return ['UNIT_SERVICE', 'UNIT_HOUR', 'UNIT_METER_SQUARE'];
  return category.id === 2562 ? ['UNIT_KILOGRAM', 'UNIT_TON'] : [];
}

/** The rules of a control, the same in the form and in the catalogue. */
export function controlView(definition: FeatureDefinition, category: Category) {
  const isPrice = definition.id === 2;
  const measurements = isPrice ? measurementsOf(category) : [];
  const { required = false, range, regexp, units = [], tooltip, control } = definition;
  return {
    type: control,
    tooltip,
    validator: { required, regexp: regexp ?? '', range: range ?? null },
    units,
    measurements,
    priceModes:
      definition.type === 'FEATURE_PRICE'
        ? ['PM_FIXED', ...(measurements.length > 0 ? ['PM_FROM'] : [])]
        : [],
    bargain: isPrice && !isVacancy(category),
    downPayment: isPrice && category.id === 1404,
    displayOptions: { width: 100, searchInOptions: definition.options.length > 10 },
    infoBox: null,
  };
}

/** The stored value as the form takes it: texts in every language. */
function storedValue({ id, type, options }: FeatureDefinition, advert: Advert | undefined, lang: keyof Text) {
  const stored = advert?.features[id];
  if (stored === undefined) return null;
  if (type === 'FEATURE_TITLE' || type === 'FEATURE_BODY')
    return { id, type, value: { en: (stored as Text).ro, ...(stored as Text) } };
  if (type !== 'FEATURE_OPTIONS' && type !== 'FEATURE_OFFER_TYPE') return { id, type, value: stored };
  const translated = options.find((option) => option.id === stored)?.title[lang];
  return { id, type, value: { id: stored, value: stored, translated } };
}

export function formView(category: Category, advert: Advert | undefined, lang: keyof Text) {
  const optionsOf = (definition: FeatureDefinition) => {
    if (definition.id === 1) return offerTypesOf(category);
    if (!definition.parentId) return definition.options;
    // a dependent list is asked for again whenever its parent changes
    return definition.options.filter(({ parentId }) => parentId === advert?.features[definition.parentId!]);
  };
  return formGroups(category).map(({ title, collapsed, features }) => ({
    title: title[lang],
    collapsed,
    controls: features.map((definition) => ({
      ...controlView(definition, category),
      title: definition.title[lang],
      value: storedValue(definition, advert, lang),
      feature: { ...definition, options: optionsOf(definition) },
    })),
  }));
}
