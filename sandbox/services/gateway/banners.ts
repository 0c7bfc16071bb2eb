import type { Resolvers } from './context.ts';

const campaigns = [
  {
    id: '1',
    ro: 'Vinde mai repede',
    ru: 'Продавай быстрее',
    icon: 'business',
    path: 'landing/packages',
    backgroundColor: '#dbe8fb',
  },
  {
    id: '2',
    ro: 'Mașini de la dealeri',
    ru: 'Авто от дилеров',
    icon: 'cars',
    path: 'list/transport/cars',
    backgroundColor: '#fbe4dc',
  },
  {
    id: '3',
    ro: 'Apartamente noi',
    ru: 'Новые квартиры',
    icon: 'real-estate',
    path: 'list/real-estate/apartments-and-rooms',
    backgroundColor: '#dff2e4',
  },
  {
    id: '4',
    ro: 'Telefoane cu garanție',
    ru: 'Телефоны с гарантией',
    icon: 'mobile-phones',
    path: 'list/phone-and-communication/mobile-phones',
    backgroundColor: '#efe6fa',
  },
];

/** The client shows the first picture only, so the language of the request comes first. */
export const bannerResolvers: Resolvers = {
  Query: {
    banners: (_, __, { media, site, lang }) => ({
      banners: campaigns.map(({ id, icon, path, backgroundColor, ...texts }) => ({
        id,
        backgroundColor,
        images: [lang, lang === 'ro' ? 'ru' : 'ro'].map((language) => ({
          lang: language,
          imageUrl: `${media}/icons/${icon}.svg`,
          destinationUrl: `${site}/${language}/${path}`,
          text: texts[language as 'ro' | 'ru'],
        })),
      })),
    }),
  },
};
