/*
 * Builds the features for form controls of the old kind through a helper that fills in what the
 * entries share. The ids run from 9001 to 9015 without gaps, and tree.ts generates the same range
 * for its business equipment subcategory, so an entry added here must be counted there too.
 */
import { options } from './options.ts';
import type { FeatureDefinition } from './types.ts';

const field = (
  id: number,
  control: string,
  type: string,
  title: string,
  extra: Partial<FeatureDefinition> = {},
) => {
  // A title without a bar serves both languages, because ru falls back to ro.
  const [ro = '', ru = ro] = title.split('|');
  // The spread comes last so that extra replaces the empty options, as 9013 does with ids 90130
  // and 90131.
  return {
    id,
    control: `CONTROL_TYPE_${control}`,
    type: `FEATURE_${type}`,
    title: { ro, ru },
    options: [],
    ...extra,
  };
};

/** Controls that the app doesn't draw, but still gets for some subcategories. */
export const oldFormFeatures: FeatureDefinition[] = [
  field(
    9001,
    'INFO',
    'UNSPECIFIED',
    'Verificați datele înainte de publicare|Проверьте данные перед публикацией',
  ),
  field(9002, 'CLEAR_FIX', 'UNSPECIFIED', ''),
  field(9003, 'CROP', 'UNSPECIFIED', 'Decupare|Обрезка'),
  field(9004, 'DELIVERY', 'BOOLEAN', 'Livrare|Доставка'),
  field(9005, 'LOCATION_BUILDING', 'TEXT', 'Clădirea|Здание'),
  field(9006, 'LOCATION_COUNTRY', 'OPTIONS', 'Țara de origine|Страна происхождения'),
  field(9007, 'LOCATION_LOCATION', 'OPTIONS', 'Locul|Место'),
  field(9008, 'LOCATION_PROVINCE', 'OPTIONS', 'Provincia|Провинция'),
  field(9009, 'LOCATION_REGION', 'OPTIONS', 'Regiunea|Регион'),
  field(9010, 'LOCATION_SECTOR', 'OPTIONS', 'Zona|Зона'),
  field(9011, 'LOCATION_STREET', 'TEXT', 'Strada depozitului|Улица склада'),
  field(9012, 'MEASUREMENT_NEGOCIABLE', 'INT_UNIT', 'Cantitate negociabilă|Договорное количество'),
  field(9013, 'OPTIONS_ARRAY', 'INT_ARRAY', 'Domenii|Отрасли', {
    options: options(90130, ['Comerț|Торговля', 'Producție|Производство']),
  }),
  field(9014, 'RADIO', 'STRING_ARRAY', 'Garanție|Гарантия'),
  field(9015, 'UNSPECIFIED', 'UNSPECIFIED', 'Altele|Прочее'),
];
