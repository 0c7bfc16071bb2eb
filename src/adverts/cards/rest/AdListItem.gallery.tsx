import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Case } from '@/components/gallery/Case';
import { AdStates, BoosterProductId, BoosterStateEnum } from '@/config/adverts';
import { Ad_Type } from '@/config/schemaTypes';
import { AdListItem } from './AdListItem';
import type { ListItem } from './listItem';

type Props = Parameters<typeof AdListItem>[0];

const inDays = (days: number) => Date.now() / 1000 + days * 24 * 60 * 60;

const car: ListItem = {
  id: '107',
  type: 'AD',
  title: 'Dacia Sandero Stepway, primul proprietar, două rînduri de roți',
  categoryId: '658',
  subcategoryId: '659',
  categories: {
    category: { id: '658', title: 'Transport', url: 'transport' },
    subcategory: { id: '659', title: 'Autoturisme', url: 'cars' },
  },
  price: 11850,
  currency: 'eur',
  image: 'car-107-1.jpg',
  images: ['car-107-1.jpg', 'car-107-2.jpg', 'car-107-3.jpg'],
  mileage: { value: 93000, unit: 'km' },
  reseted: 1798758022,
  viewsCounter: 1284,
  features: {
    7: { value: 'Chișinău mun.' },
    8: { value: 'Chișinău' },
    10: { value: 'Strada Alba Iulia' },
    19: { value: 2019 },
    101: { value: 4 },
    103: { value: 1.5, unit: 'l' },
    151: { value: 24 },
    795: { value: 'Persoană fizică' },
  },
};

const flat: ListItem = {
  id: '90',
  title: 'Apartament cu două camere, 64 m², euroreparație',
  categoryId: '270',
  subcategoryId: '1404',
  price: { value: 98500, unit: 'eur' },
  firstPayment: 16000,
  currency: 'eur',
  image: 'flat-90-1.jpg',
  reseted: 1798766863,
  features: {
    8: { value: 'Chișinău' },
    9: { value: 'Botanica' },
    248: { value: 3 },
    249: { value: 9 },
    795: { value: 'Agenție' },
    852: { value: 'Construcții noi' },
  },
};

const job: ListItem = {
  id: '41',
  title: 'Vînzător-consultant la magazinul de electronice',
  body: 'Program flexibil, salariu la timp, echipă prietenoasă și posibilitatea de a crește în companie. Instruire din partea noastră.',
  categoryId: '6146',
  categories: {
    category: { id: '6146', title: 'Locuri de muncă' },
    subcategory: { id: '6147', title: 'Comerț și vînzări' },
  },
  salary: 12000,
  currency: 'MDL',
  reseted: 1798758022,
  viewsCounter: 310,
};

const own = (item: ListItem): ListItem => ({ ...item, state: AdStates.PUBLIC, expire: inDays(21) });
const draft: ListItem = { ...car, state: AdStates.DRAFT, isDraft: true };
const urgent = { state: 'active', title: 'Urgent', color: '232,62,62,1' };

const anyLayout: Record<string, Omit<Props, 'type'>> = {
  'with a heart': { item: car, icon: 'favorite' },
  favourite: { item: { ...flat, isFavorite: true }, icon: 'favorite' },
  'of a business, with label and frame': {
    item: {
      ...car,
      isBusiness: true,
      realEstateAuthor: 18894,
      token: 'token',
      label: urgent,
      highlight: 'FRAME',
      carFuel: 10,
    },
    icon: 'favorite',
  },
  'animated, label in all colours': {
    item: {
      ...flat,
      images: ['flat-90-1.jpg', 'flat-90-2.jpg', 'flat-90-3.jpg'],
      label: { ...urgent, title: 'Reducere de primăvară', label: 'kelmira' },
      products: [{ id: BoosterProductId.ANIMATION }],
    },
  },
  'marketplace, with delivery': {
    item: {
      ...flat,
      firstPayment: null,
      price: 1499,
      currency: 'MDL',
      marketplace: true,
      offerType: '23725',
      delivery: true,
      promotion: {
        background: { color: '40,95,226,1' },
        title: 'Livrare gratuită',
        textColor: '255,255,255,1',
      },
    },
  },
  'own, with package and days left': {
    item: { ...own(car), isBusiness: true, currentPackage: { enabled: true, label: 'turbo' } },
    isMyAd: true,
    icon: 'settings',
  },
  'own, budget spent': {
    item: { ...own(flat), booster: { settings: { state: BoosterStateEnum.BUDGET_EXCEEDED } } },
    isMyAd: true,
  },
  hidden: { item: { ...car, state: AdStates.HIDDEN }, isMyAd: true, icon: 'settings' },
  expired: { item: { ...car, state: AdStates.EXPIRED } },
  unpaid: { item: { ...car, state: AdStates.NEED_PAY } },
  'in moderation': { item: { ...car, state: AdStates.PREMODERATION } },
  blocked: { item: { ...car, state: AdStates.BLOCKED, moderation: { reasons: [3] } } },
  'draft without photo': { item: { ...draft, image: null, images: null }, isMyAd: true },
  draft: { item: draft },
  'no longer available': { item: { ...car, isUnavailable: true }, icon: 'favorite' },
  'no photo, by agreement': { item: { id: 'empty', title: 'Cățeluș caută o familie', price: -1 } },
  company: {
    item: {
      id: 'company',
      title: 'Gadget MD',
      ad: { type: 'COMPANY' },
      isBooster: true,
      image: 'gadget-md.png',
      price: null,
    },
  },
};

const jobs: Record<string, Omit<Props, 'type'>> = {
  job: { item: job, icon: 'favorite' },
  'job, promoted': { item: { ...job, token: 'token', label: urgent, isFavorite: true }, icon: 'favorite' },
  'job, own': { item: { ...own(job), token: 'token' }, isMyAd: true },
  'job, hidden': { item: { ...job, state: AdStates.HIDDEN }, isMyAd: true },
  'job in search results': { item: job, placement: 'search' },
};

const wide = (item: ListItem): ListItem => ({ ...item, widecard: 'PRODUCT_ID_AD_WIDE_CARD' });

const horizontalOnly: Record<string, Omit<Props, 'type'>> = {
  ...jobs,
  'into the cart': { item: car, withCartAdd: true, onCartPress: () => {} },
  'on its way into the cart': { item: car, withCartAdd: true, onCartPress: () => {}, loading: true },
  wide: { item: wide(car) },
  'wide, flat': { item: wide({ ...flat, label: urgent, token: 'token' }) },
  'wide, own': { item: wide(own(flat)), isMyAd: true },
  placeholder: { item: { type: Ad_Type.AdTypeUnspecified } },
};

const wall = (type: string, cards: typeof anyLayout): ReactNode =>
  Object.entries(cards).map(([name, card]) => (
    <Place key={type + name} $isHalf={type === 'vertical'}>
      <Case name={name}>
        <AdListItem type={type} {...card} />
      </Case>
    </Place>
  ));

const Cases = () => (
  <Wall>
    {wall('horizontal', { ...anyLayout, ...horizontalOnly })}
    {wall('vertical', anyLayout)}
  </Wall>
);

const Wall = styled.View`
  flex-flow: row wrap;
  margin: 0 -4px;
`;

const Place = styled.View<{ $isHalf: boolean }>`
  width: ${({ $isHalf }) => ($isHalf ? 50 : 100)}%;
  padding: 0 4px;
`;

export const entry = { title: 'AdListItem of the REST interface', Cases };
