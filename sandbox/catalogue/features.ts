/*
 * Builds a table of bilingual form fields for adverts, with their input control, limits and search
 * filter, and finds a field or one of its options by id. Small helpers turn short calls into full
 * definitions, which are grouped in arrays by subject, joined with the imported old form fields
 * and indexed in two maps. All of this runs once, when the module is loaded, so a repeated id
 * makes the import itself fail. The helpers are constants and must stay above the arrays that call
 * them.
 */
import type { Text } from '../store/types.ts';
import { brands, generations, models } from './cars.ts';
import { oldFormFeatures } from './oldFormFeatures.ts';
import { options } from './options.ts';
import { phoneBrands, phoneModels } from './phones.ts';
import { localityOptions, regions, sectors } from './places.ts';
import type { FeatureDefinition, Option } from './types.ts';

/**
 * Id and title are left out because the helpers take them as separate arguments. Everything else
 * may be overridden, even the type and control a helper has set.
 */
type Extra = Partial<Omit<FeatureDefinition, 'id' | 'title'>>;

/**
 * Base of the other helpers. Without overrides it gives an optional plain text field with no
 * filter, as for feature 10.
 */
const feature = (id: number, title: string, extra: Extra): FeatureDefinition => {
  // The title is "Romanian|Russian": 'Preț|Цена' gives ro 'Preț' and ru 'Цена'. Without a bar the
  // same text serves both languages. A second bar would cut off the rest of the Russian text.
  const [ro = '', ru = ro] = title.split('|');
  // The overrides are spread last so that they win over the defaults. The merge is shallow: a
  // nested object such as filter or range is replaced whole, so an override has to repeat the
  // parts it wants to keep.
  return {
    id,
    title: { ro, ru },
    type: 'FEATURE_TEXT',
    control: 'CONTROL_TYPE_TEXTBOX_TEXT',
    options: [],
    ...extra,
  };
};

/**
 * The filter id is derived from the feature id unless overridden: 101 gives 4101. Ids 900 and 901
 * would give 4900 and 4901, which the tick boxes already use as shared filters.
 */
const choice = (id: number, title: string, list: Option[], extra: Extra = {}) =>
  feature(id, title, {
    type: 'FEATURE_OPTIONS',
    control: 'CONTROL_TYPE_DROP_DOWN_OPTIONS',
    options: list,
    filter: { id: 4000 + id, type: 'FILTER_TYPE_OPTIONS' },
    ...extra,
  });

/**
 * Both limits are inclusive in name only here: they are stored as data, with no unit attached, so
 * a field with two units such as 104 has one pair of numbers for both.
 */
const amount = (id: number, title: string, units: string[], min: number, max: number, extra: Extra = {}) =>
  feature(id, title, {
    type: 'FEATURE_INT_UNIT',
    control: 'CONTROL_TYPE_TEXTBOX_NUMERIC_MEASUREMENT',
    units,
    range: { min, max },
    filter: { id: 4000 + id, type: 'FILTER_TYPE_RANGE' },
    ...extra,
  });

/**
 * Like amount but without units; feature 19 gets filter 4019. As a value this name does not clash
 * with the built-in type, which is still what the parameter annotations mean.
 */
const number = (id: number, title: string, min: number, max: number, extra: Extra = {}) =>
  feature(id, title, {
    type: 'FEATURE_INT',
    control: 'CONTROL_TYPE_TEXTBOX_NUMERIC',
    range: { min, max },
    filter: { id: 4000 + id, type: 'FILTER_TYPE_RANGE' },
    ...extra,
  });

/** A tick box; related boxes share a filter. */
const tick = (id: number, title: string, filterId: number) =>
  feature(id, title, {
    type: 'FEATURE_BOOLEAN',
    control: 'CONTROL_TYPE_CHECK_BOX',
    filter: {
      id: filterId,
      type: filterId === 4900 ? 'FILTER_TYPE_FEATURES_AND' : 'FILTER_TYPE_FEATURES_OR',
    },
  });

/**
 * Features 7, 8 and 9 hold this same object, so region, locality and sector belong to one filter.
 * Changing it in place would change all three.
 */
const placeFilter = { id: 32, type: 'FILTER_TYPE_OPTIONS' };
/**
 * Shared by make, model and generation (20, 21 and 2095), in place of the separate 4020, 4021 and
 * 6095 that choice would derive.
 */
const brandFilter = { id: 1, type: 'FILTER_TYPE_OPTIONS' };

/**
 * These ids are written out by hand and have gaps. They share one number space with the options of
 * every other feature, so a new one must be unused there too.
 */
export const offerTypes: Option[] = [
  { id: 776, title: { ro: 'Vând', ru: 'Продам' }, isTop: true },
  { id: 777, title: { ro: 'Cumpăr', ru: 'Куплю' } },
  { id: 778, title: { ro: 'Schimb', ru: 'Меняю' } },
  { id: 912, title: { ro: 'Dau în chirie', ru: 'Сдам' } },
  { id: 913, title: { ro: 'Ofer serviciu', ru: 'Предлагаю услугу' } },
  { id: 916, title: { ro: 'Ofer un loc de muncă', ru: 'Предлагаю работу' } },
  { id: 917, title: { ro: 'Caut un loc de muncă', ru: 'Ищу работу' } },
  { id: 23725, title: { ro: 'Ofertă magazin', ru: 'Предложение магазина' } },
];

/**
 * The place fields form a chain, 7 to 8 to 9, in which each childId must be matched by the
 * parentId of the next. Feature 5 passes filter: undefined on purpose: the spread copies the
 * undefined over the derived filter 4005, whereas leaving the key out would keep it.
 */
const common: FeatureDefinition[] = [
  choice(1, 'Tipul ofertei|Тип предложения', offerTypes, {
    type: 'FEATURE_OFFER_TYPE',
    required: true,
    filter: { id: 16, type: 'FILTER_TYPE_OPTIONS' },
  }),
  feature(2, 'Preț|Цена', {
    type: 'FEATURE_PRICE',
    control: 'CONTROL_TYPE_PRICE',
    units: ['UNIT_MDL', 'UNIT_EUR', 'UNIT_USD'],
    required: true,
    range: { min: 1, max: 100_000_000 },
    filter: { id: 6, type: 'FILTER_TYPE_RANGE' },
  }),
  feature(3, 'Adresa pe hartă|Адрес на карте', {
    type: 'FEATURE_MAP_POINT',
    control: 'CONTROL_TYPE_LOCATION_MAP_MARKER',
    tooltip: {
      ro: 'Cumpărătorii din apropiere vă găsesc mai repede.',
      ru: 'Покупатели поблизости найдут вас быстрее.',
    },
  }),
  choice(5, 'Țara|Страна', options(12899, ['*Moldova|Молдова']), { filter: undefined }),
  choice(7, 'Municipiu, raion|Муниципий, район', regions, {
    childId: 8,
    required: true,
    filter: placeFilter,
  }),
  choice(8, 'Localitate|Населённый пункт', localityOptions, {
    parentId: 7,
    childId: 9,
    required: true,
    filter: placeFilter,
  }),
  choice(9, 'Sector|Сектор', sectors, { parentId: 8, filter: placeFilter }),
  feature(10, 'Strada|Улица', {}),
  feature(11, 'Numărul casei|Номер дома', {}),
  feature(12, 'Titlu|Заголовок', {
    type: 'FEATURE_TITLE',
    control: 'CONTROL_TYPE_TEXTBOX_TEXT_CAPITALIZE',
    required: true,
    range: { min: 3, max: 100 },
  }),
  feature(13, 'Descriere|Описание', {
    type: 'FEATURE_BODY',
    control: 'CONTROL_TYPE_HTML_TEXTAREA_TEXT',
    range: { min: 0, max: 20_000 },
  }),
  feature(14, 'Foto|Фото', {
    type: 'FEATURE_IMAGES',
    control: 'CONTROL_TYPE_UPLOAD_IMAGES',
    range: { min: 0, max: 20 },
  }),
  feature(15, 'Video|Видео', { type: 'FEATURE_VIDEOS', control: 'CONTROL_TYPE_UPLOAD_VIDEOS' }),
  feature(16, 'Contacte|Контакты', {
    type: 'FEATURE_CONTACTS',
    control: 'CONTROL_TYPE_CONTACTS',
    required: true,
  }),
  feature(1404, 'Cuvinte-cheie|Ключевые слова', {
    control: 'CONTROL_TYPE_TEXTAREA_TEXT',
    range: { min: 0, max: 200 },
  }),
  feature(1640, 'Prețul vechi|Старая цена', {
    type: 'FEATURE_PRICE',
    control: 'CONTROL_TYPE_PRICE',
    units: ['UNIT_MDL', 'UNIT_EUR', 'UNIT_USD'],
  }),
];

/**
 * Make, model and generation are chained 20 to 21 to 2095. Mileage (104) replaces the derived
 * filter 4104 with 1081. The VIN pattern takes exactly 17 capitals or digits without I, O and Q,
 * in step with its range of 17 to 17. The tick boxes use filter 4900, the one id for which tick
 * picks the AND type.
 */
const transport: FeatureDefinition[] = [
  choice(20, 'Marca|Марка', brands, { childId: 21, required: true, filter: brandFilter }),
  choice(21, 'Modelul|Модель', models, { parentId: 20, childId: 2095, required: true, filter: brandFilter }),
  choice(2095, 'Generația|Поколение', generations, { parentId: 21, filter: brandFilter }),
  number(19, 'Anul fabricației|Год выпуска', 1950, 2030, { required: true }),
  choice(
    101,
    'Cutia de viteze|Коробка передач',
    options(1010, ['*Manuală|Механическая', '*Automată|Автоматическая', 'Robot|Робот', 'Variator|Вариатор']),
  ),
  choice(
    102,
    'Caroserie|Кузов',
    options(1020, [
      '*Sedan|Седан',
      '*Universal|Универсал',
      '*Crossover|Кроссовер',
      'Hatchback|Хетчбэк',
      'SUV|Внедорожник',
      'Microvan|Микровэн',
      'Furgon|Фургон',
    ]),
  ),
  amount(103, 'Capacitatea motorului|Объём двигателя', ['UNIT_CENTIMETER_CUBE'], 50, 9000),
  amount(104, 'Rulaj|Пробег', ['UNIT_KILOMETER', 'UNIT_MILE'], 0, 2_000_000, {
    required: true,
    filter: { id: 1081, type: 'FILTER_TYPE_RANGE' },
  }),
  amount(107, 'Puterea|Мощность', ['UNIT_HORSEPOWER'], 1, 2000),
  feature(109, 'Codul VIN|VIN-код', {
    control: 'CONTROL_TYPE_TEXTBOX_TEXT',
    range: { min: 17, max: 17 },
    regexp: '^[A-HJ-NPR-Z0-9]{17}$',
  }),
  choice(108, 'Tracțiune|Привод', options(1080, ['Față|Передний', 'Spate|Задний', '4×4|4×4'])),
  choice(
    151,
    'Combustibil|Топливо',
    options(1510, [
      '*Benzină|Бензин',
      '*Motorină|Дизель',
      '*Hibrid|Гибрид',
      'Electric|Электро',
      'Gaz / Benzină|Газ / Бензин',
    ]),
  ),
  choice(155, 'Diametrul|Диаметр', options(1550, ['R14', 'R15', 'R16', 'R17', 'R18', 'R19', 'R20'])),
  choice(156, 'Sezonul|Сезон', options(1560, ['Vară|Лето', 'Iarnă|Зима', 'Toate anotimpurile|Всесезонные'])),
  tick(161, 'Climatizare|Климат-контроль', 4900),
  tick(162, 'Încălzirea scaunelor|Подогрев сидений', 4900),
  tick(163, 'Cameră de parcare|Камера заднего вида', 4900),
  tick(164, 'Cruise control|Круиз-контроль', 4900),
  tick(165, 'Trapă|Люк', 4900),
];

/**
 * Turns an amount into a decimal field. It overrides only type and control, so units, range and
 * the derived filter remain: 245 still gets filter 4245.
 */
const area = { type: 'FEATURE_FLOAT_UNIT', control: 'CONTROL_TYPE_TEXTBOX_FLOAT' };

/**
 * Here the tick boxes share filter 4901 and so get the OR type. Features 1344 and 1385 call
 * feature directly instead of number, which leaves them with neither a range nor a filter.
 */
const realEstate: FeatureDefinition[] = [
  choice(
    795,
    'Autorul anunțului|Автор объявления',
    options(18893, ['*Proprietar|Собственник', '*Agenție|Агентство']),
  ),
  amount(244, 'Suprafața totală|Общая площадь', ['UNIT_METER_SQUARE'], 1, 100_000, {
    ...area,
    required: true,
  }),
  amount(245, 'Suprafața terenului|Площадь участка', ['UNIT_ARE', 'UNIT_HECTARE'], 1, 100_000, area),
  number(248, 'Etajul|Этаж', 1, 40),
  number(249, 'Numărul de etaje|Этажность', 1, 40),
  number(588, 'Numărul de camere|Количество комнат', 1, 20),
  choice(
    852,
    'Tipul clădirii|Тип здания',
    options(8520, ['*Construcții noi|Новострой', '*Secundar|Вторичка']),
  ),
  choice(
    1311,
    'Tipul casei|Тип дома',
    options(13110, ['*Casă|Дом', 'Townhouse|Таунхаус', 'Vilă|Дача', 'Duplex|Дуплекс']),
  ),
  feature(250, 'Înălțimea tavanelor|Высота потолков', {
    type: 'FEATURE_FLOAT',
    control: 'CONTROL_TYPE_TEXTBOX_FLOAT',
    range: { min: 2, max: 10 },
  }),
  feature(1344, 'Prima rată|Первый взнос', { type: 'FEATURE_INT', control: 'CONTROL_TYPE_TEXTBOX_NUMERIC' }),
  feature(1385, 'Preț pe m²|Цена за м²', { type: 'FEATURE_INT', control: 'CONTROL_TYPE_TEXTBOX_NUMERIC' }),
  tick(261, 'Încălzire autonomă|Автономное отопление', 4901),
  tick(262, 'Mobilat|С мебелью', 4901),
  tick(263, 'Ascensor|Лифт', 4901),
  tick(264, 'Loc de parcare|Парковочное место', 4901),
  tick(265, 'Balcon|Балкон', 4901),
];

/**
 * None of these is marked required, and each keeps its derived filter, 4301 to 4303.
 */
const work: FeatureDefinition[] = [
  choice(
    301,
    'Graficul de muncă|График работы',
    options(3010, [
      '*Normă întreagă|Полный день',
      'Normă parțială|Неполный день',
      'În ture|Сменный',
      'La distanță|Удалённо',
    ]),
  ),
  choice(
    302,
    'Experiența de muncă|Опыт работы',
    options(3020, [
      '*Fără experiență|Без опыта',
      'Până la 1 an|До 1 года',
      '1–3 ani|1–3 года',
      'Peste 3 ani|Более 3 лет',
    ]),
  ),
  choice(
    303,
    'Studii|Образование',
    options(3030, ['Medii|Среднее', 'Profesionale|Профессиональное', 'Superioare|Высшее']),
  ),
];

/**
 * Phone make and model are chained 401 to 402 and joined by filter id 2, written out twice as
 * equal objects; only the make is required. The colour override repeats 4404, the id choice would
 * derive anyway, because replacing the filter just to change its type would otherwise lose the id.
 */
const goods: FeatureDefinition[] = [
  choice(593, 'Starea|Состояние', options(5930, ['*Nou|Новое', '*Folosit|Б/у', 'Pentru piese|На запчасти'])),
  choice(401, 'Producătorul|Производитель', phoneBrands, {
    childId: 402,
    required: true,
    filter: { id: 2, type: 'FILTER_TYPE_OPTIONS' },
  }),
  choice(402, 'Modelul|Модель', phoneModels, {
    parentId: 401,
    filter: { id: 2, type: 'FILTER_TYPE_OPTIONS' },
  }),
  choice(403, 'Memorie|Память', options(4030, ['64 GB', '*128 GB', '*256 GB', '512 GB', '1 TB'])),
  choice(
    404,
    'Culoarea|Цвет',
    options(4040, [
      'Negru|Чёрный',
      'Alb|Белый',
      'Albastru|Синий',
      'Roșu|Красный',
      'Verde|Зелёный',
      'Gri|Серый',
      'Bej|Бежевый',
      'Galben|Жёлтый',
      'Roz|Розовый',
      'Maro|Коричневый',
      'Violet|Фиолетовый',
    ]),
    { filter: { id: 4404, type: 'FILTER_TYPE_COLOR' } },
  ),
  amount(405, 'Diagonala|Диагональ', ['UNIT_INCH'], 1, 120, {
    type: 'FEATURE_FLOAT_UNIT',
    control: 'CONTROL_TYPE_TEXTBOX_FLOAT',
  }),
  choice(406, 'Mărimea|Размер', options(4060, ['XS', 'S', 'M', 'L', 'XL', 'XXL'])),
  choice(
    407,
    'Vârsta copilului|Возраст ребёнка',
    options(4070, ['0–1 ani|0–1 год', '1–3 ani|1–3 года', '3–6 ani|3–6 лет', '6–12 ani|6–12 лет']),
  ),
  amount(408, 'Vârsta|Возраст', ['UNIT_MONTH'], 0, 240),
  amount(409, 'Cantitatea|Количество', ['UNIT_KILOGRAM', 'UNIT_TON'], 1, 1_000_000),
];

/**
 * Lookups do not depend on the order, but error messages do: in a clash the earlier entry is named
 * as the holder of the id.
 */
const all = [...common, ...transport, ...realEstate, ...work, ...goods, ...oldFormFeatures];
/** Throws if an id is taken: the second entry would silently replace the first one. */
function indexById<Entry extends { id: number; title: Text }>(entries: Entry[]) {
  const index = new Map<number, Entry>();
  for (const entry of entries) {
    // The stored entry is tested, not its id, so an id of 0 would be caught as well.
    const other = index.get(entry.id);
    // A second feature 21 titled "X" would give: Id 21 of "X" is taken by "Modelul". Listing the
    // very same object twice fails too.
    if (other) throw new Error(`Id ${entry.id} of "${entry.title.ro}" is taken by "${other.title.ro}"`);
    index.set(entry.id, entry);
  }
  return index;
}

const byId = indexById(all);
/**
 * Options of all features go into one map, so a list can belong to one feature only: giving
 * offerTypes to a second one would throw on 776. Features and options are indexed apart, so a
 * feature and an option may have the same number.
 */
const optionsById = indexById(all.flatMap(({ options: list }) => list));

/**
 * Gives undefined for an unknown id. The result is the shared definition, not a copy, so callers
 * must not modify it.
 */
export const featureById = (id: number) => byId.get(id);
/**
 * A hit shows that the option exists in some feature, not in which one; a caller who needs that
 * has to look in the feature's own options.
 */
export const optionById = (id: number) => optionsById.get(id);
