/*
 * Builds the advert form of a category: its groups, the controls in them, their rules and the
 * values already stored. formGroups picks the features by category and offer type, controlView
 * turns each into a control, and formView adds the advert's values and the titles in the viewer's
 * language. The catalogue's resolvers call formGroups and controlView too, without an advert, so a
 * change there affects both. Feature definitions are shared with other code, so a changed
 * requirement goes into a copy.
 */
import { commonFeatures, ownFeatures, topCategoryOf } from '../../catalogue/catalogue.ts';
import { featureById, offerTypes } from '../../catalogue/features.ts';
import { ABROAD } from '../../catalogue/places.ts';
import type { Category, FeatureDefinition, Option } from '../../catalogue/types.ts';
import type { Advert, Text } from '../../store/types.ts';
import type { Context } from './context.ts';
import { withAddresses } from './features.ts';

type Viewer = Pick<Context, 'lang' | 'media'>;

type Group = { title: Text; collapsed: string; features: FeatureDefinition[] };

/**
 * Keeps the order of the ids, which is the order of the controls in a group, and skips ids without
 * a definition.
 */
const all = (ids: number[]) => ids.flatMap((id) => featureById(id) ?? []);

/**
 * Compares the top category, so it holds for each subcategory of 6146. isService compares the
 * category's own id instead, so a new service category has to be added to its list.
 */
const isVacancy = (category: Category) => topCategoryOf(category).id === 6146;
const isService = (category: Category) => [2571, 2572, 2573, 6640, 6681].includes(category.id);

/**
 * The result follows the order of offerTypes, not of the allowed ids. That matters because
 * formGroups takes the first entry as its default. Vacancies are tested before services, and
 * categories under 270 get 912 where the remaining ones get 23725.
 */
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

/** Adverts of people who want to buy something or look for work: most fields are optional. */
const isWanted = (offerType: number) => offerType === 777 || offerType === 917;

/** Tick boxes, and the feature that the form shows with them. */
const isEquipment = ({ id, control }: FeatureDefinition) =>
  control === 'CONTROL_TYPE_CHECK_BOX' || id === 250;

/** The advert form of a subcategory, group by group. */
export function formGroups(
  category: Category,
  offerType: number = offerTypesOf(category)[0]?.id ?? 776,
): Group[] {
  // For 777 or 917 the category's own features and the price become optional, and the groups for
  // equipment and media are left empty, so the filter at the end removes them.
  const wanted = isWanted(offerType);
  // The spread makes copies. Setting required on the definition itself would change it for later
  // requests as well.
  const own = ownFeatures(category).map((definition) => ({
    ...definition,
    required: definition.required && !wanted,
  }));
  const plain = 'CONTROL_GROUP_COLLAPSE_OPTION_UNCOLLAPSED';
  // The order of this array is the order of the groups on the screen. Texts stay required even in
  // wanted adverts; only category 1404 makes them optional, since its title can be made from the
  // rooms and the area.
  const groups: Group[] = [
    {
      title: { ro: 'Tipul ofertei', ru: 'Тип предложения' },
      collapsed: plain,
      features: all(commonFeatures.offer),
    },
    {
      title: { ro: 'Text', ru: 'Текст' },
      collapsed: 'CONTROL_GROUP_COLLAPSE_LANGUAGE_SWITCHER',
      features: all(commonFeatures.text).map((definition) => ({
        ...definition,
        required: definition.required && category.id !== 1404,
      })),
    },
    {
      title: { ro: 'Caracteristici', ru: 'Характеристики' },
      collapsed: plain,
      features: own.filter((definition) => !isEquipment(definition)),
    },
    {
      title: { ro: 'Dotări', ru: 'Комплектация' },
      collapsed: 'CONTROL_GROUP_COLLAPSE_OPTION_COLLAPSED',
      features: wanted ? [] : own.filter(isEquipment),
    },
    {
      title: { ro: 'Foto și video', ru: 'Фото и видео' },
      collapsed: plain,
      features: wanted ? [] : all(commonFeatures.media),
    },
    {
      title: { ro: 'Prețul', ru: 'Цена' },
      collapsed: plain,
      features: all(commonFeatures.price).map((definition) => ({
        ...definition,
        required: definition.required && !category.priceOptional && !wanted,
      })),
    },
    {
      title: { ro: 'Adresa', ru: 'Адрес' },
      collapsed: plain,
      features: category.id === ABROAD ? [] : all(commonFeatures.place),
    },
    {
      title: { ro: 'Contacte', ru: 'Контакты' },
      collapsed: 'CONTROL_GROUP_COLLAPSE_OPTION_NON_COLLAPSABLE',
      features: all(commonFeatures.contacts),
    },
  ];
  // Removes groups with nothing to show, such as the address for ABROAD or the equipment of a
  // category without tick boxes.
  return groups.filter(({ features }) => features.length > 0);
}

/** Units for prices such as "per hour" or "per kilogram". */
function measurementsOf(category: Category) {
  // Units also affect the price modes: controlView offers PM_FROM only if this list has entries.
  if (isVacancy(category)) return ['UNIT_MONTH', 'UNIT_HOUR'];
  if (isService(category)) return ['UNIT_SERVICE', 'UNIT_HOUR', 'UNIT_METER_SQUARE'];
  return category.id === 2562 ? ['UNIT_KILOGRAM', 'UNIT_TON'] : [];
}

/** A control with its validation rules, for the form and for the catalogue. */
export function controlView(definition: FeatureDefinition, category: Category, offerType = 776) {
  // Feature 2 is the one that gets units, bargaining and down payment, whereas the price modes
  // depend on the type FEATURE_PRICE.
  const isPrice = definition.id === 2;
  const measurements = isPrice ? measurementsOf(category) : [];
  const { required = false, range, regexp, units = [], tooltip, control } = definition;
  // For the price of a vacancy this gives months and hours as units, the modes PM_FIXED and
  // PM_FROM, and no bargaining. A down payment needs both category 1404 and offer type 776. The
  // option search counts all options of the definition, even if formView then shows fewer.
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
    downPayment: isPrice && category.id === 1404 && offerType === 776,
    displayOptions: { width: 100, searchInOptions: definition.options.length > 10 },
    infoBox: null,
  };
}

/** The stored value in the form's format, with texts in all languages. */
function storedValue(
  { id, type, options }: FeatureDefinition,
  advert: Advert | undefined,
  { lang, media }: Viewer,
) {
  const stored = advert?.features[id];
  // Covers both a new advert, which has no features yet, and an advert that lacks this one.
  if (stored === undefined) return null;
  // The Romanian text fills in for English, but a stored English text would win because it is
  // spread later: { ro: "Casă", ru: "Дом" } gets "Casă" as en.
  if (type === 'FEATURE_TITLE' || type === 'FEATURE_BODY')
    return { id, type, value: { en: (stored as Text).ro, ...(stored as Text) } };
  if (type === 'FEATURE_VIDEOS') return { id, type, value: withAddresses(stored, media) };
  if (type !== 'FEATURE_OPTIONS' && type !== 'FEATURE_OFFER_TYPE') return { id, type, value: stored };
  // Searches all options of the definition, not the narrowed list in formView, so the title is
  // found whichever parent is chosen.
  const translated = options.find((option) => option.id === stored)?.title[lang];
  return { id, type, value: { id: stored, value: stored, translated } };
}

export function formView(
  category: Category,
  advert: Advert | undefined,
  viewer: Viewer,
  chosenType?: number | null,
) {
  const { lang } = viewer;
  // The type that the user has just chosen wins over the stored one. With neither it stays
  // undefined, and the defaults of formGroups and controlView apply.
  const offerType = chosenType ?? (advert?.features[1] as number | undefined);
  // Narrows the options to those that fit now. If the advert stores 5 for the parent feature, only
  // options with parentId 5 remain.
  const optionsOf = (definition: FeatureDefinition) => {
    if (definition.id === 1) return offerTypesOf(category);
    if (!definition.parentId) return definition.options;
    // the app requests the other options when the user changes the parent
    return definition.options.filter(({ parentId }) => parentId === advert?.features[definition.parentId!]);
  };
  // The same offer type goes to both calls, so the groups and the rules of their controls agree.
  // The narrowed options go into a copy of the definition.
  return formGroups(category, offerType).map(({ title, collapsed, features }) => ({
    title: title[lang],
    collapsed,
    controls: features.map((definition) => ({
      ...controlView(definition, category, offerType),
      title: definition.title[lang],
      value: storedValue(definition, advert, viewer),
      feature: { ...definition, options: optionsOf(definition) },
    })),
  }));
}
