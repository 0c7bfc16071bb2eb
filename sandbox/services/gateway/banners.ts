import { siteAddress } from '../../store/site.ts';
import type { Resolvers } from './context.ts';

/** `:lang` in a path is replaced by the language of the banner. */
const campaigns = [
  {
    id: '1',
    ro: 'Vinde mai repede',
    ru: 'Продавай быстрее',
    icon: 'business',
    path: '/landing/packages',
    backgroundColor: '#dbe8fb',
  },
  {
    id: '2',
    ro: 'Mașini de la dealeri',
    ru: 'Авто от дилеров',
    icon: 'cars',
    path: '/:lang/category/cars',
    backgroundColor: '#fbe4dc',
  },
  {
    id: '3',
    ro: 'Apartamente noi',
    ru: 'Новые квартиры',
    icon: 'real-estate',
    path: '/:lang/category/apartments-and-rooms',
    backgroundColor: '#dff2e4',
  },
  {
    id: '4',
    ro: 'Telefon folosit: ce verifici',
    ru: 'Б/у телефон: что проверить',
    icon: 'mobile-phones',
    path: '/:lang/blog/18',
    backgroundColor: '#efe6fa',
  },
];

/** The picture in the request's language comes first, since the app shows only the first one. */
export const bannerResolvers: Resolvers = {
  Query: {
    banners: (_, __, { media, lang }) => ({
      banners: campaigns.map(({ id, icon, path, backgroundColor, ...texts }) => ({
        id,
        backgroundColor,
        images: [lang, lang === 'ro' ? 'ru' : 'ro'].map((language) => ({
          lang: language,
          imageUrl: `${media}/icons/${icon}.svg`,
          destinationUrl: siteAddress + path.replace(':lang', language),
          text: texts[language as 'ro' | 'ru'],
        })),
      })),
    }),
  },
};
