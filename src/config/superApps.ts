import { settings } from '@/platform/settings';

type Language = 'ro' | 'ru';

export type SuperAppPage = {
  /** The page's id. For a sibling service it is also the translation key of its name. */
  name: string;
  /** Drawn by `SuperAppLogo`. */
  logo: 'Quenta' | 'Tolmar' | 'Dravik' | 'Nuvel' | 'Pellora' | 'HalvicSvg';
  link: Record<Language, string>;
};

const tracked = (address: string, service: string, language: Language) =>
  `${address}?utm_source=${service}_super_app_${language}&utm_medium=button&utm_campaign=super_app_testing_${language}`;

/** The sibling services, in the order of the home screen's row. */
export const superAppPages: SuperAppPage[] = [
  {
    name: 'quenta',
    logo: 'Quenta',
    link: {
      ro: tracked(`${settings.QUENTA_URL}/`, 'quenta', 'ro'),
      ru: tracked(`${settings.QUENTA_URL}/`, 'quenta', 'ru'),
    },
  },
  {
    name: 'tolmar',
    logo: 'Tolmar',
    link: {
      ro: tracked(`${settings.TOLMAR_URL}/ro`, 'tolmar', 'ro'),
      ru: tracked(`${settings.TOLMAR_URL}/ru`, 'tolmar', 'ru'),
    },
  },
  {
    name: 'dravik',
    logo: 'Dravik',
    link: {
      ro: tracked(`${settings.DRAVIK_URL}/ro`, 'dravik', 'ro'),
      ru: tracked(`${settings.DRAVIK_URL}/ru`, 'dravik', 'ru'),
    },
  },
  {
    name: 'nuvel',
    logo: 'Nuvel',
    link: {
      // the Romanian news are on another site
      ro: tracked(`${settings.VESKO_URL}/`, 'vesko', 'ro'),
      ru: tracked(`${settings.NUVEL_URL}/`, 'nuvel', 'ru'),
    },
  },
  {
    name: 'pellora',
    logo: 'Pellora',
    link: {
      ro: tracked(`${settings.PELLORA_URL}/ro/`, 'pellora', 'ro'),
      ru: tracked(`${settings.PELLORA_URL}/ru/`, 'pellora', 'ru'),
    },
  },
];

const halvicMain = `${settings.HALVIC_URL}?from=tavlo`;
const halvicExample = `${settings.HALVIC_URL}/demo?from=tavlo`;

/** The vehicle check: its main page and an example report. */
export const halvicSuperAppPages: [SuperAppPage, SuperAppPage] = [
  { name: 'halvic', logo: 'HalvicSvg', link: { ro: halvicMain, ru: halvicMain } },
  { name: 'halvic example', logo: 'HalvicSvg', link: { ro: halvicExample, ru: halvicExample } },
];
