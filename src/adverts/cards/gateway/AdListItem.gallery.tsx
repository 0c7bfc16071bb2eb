import styled from 'styled-components/native';
import { Case } from '@/components/gallery/Case';
import { Ad_State, PriceMode, Unit } from '@/config/schemaTypes';
import { AdListItem } from './AdListItem';
import type { CardAdvert } from './cardAdvert';
import type { AdListItemProps } from './useAdListItem';

const feature = (id: number, value: unknown) => ({ id, type: null, value });
const option = (translated: string, value = 1) => ({ id: value, value, translated });
const euro = (value: number) => feature(2, { value, unit: Unit.UnitEur, mode: PriceMode.PmFixed });

const car: CardAdvert = {
  id: 'car',
  title: 'Dacia Sandero Stepway, primul proprietar, două rînduri de roți',
  state: Ad_State.AdStatePublic,
  reseted: 1798758022,
  images: feature(14, ['car-107-1.jpg', 'car-107-2.jpg', 'car-107-3.jpg']),
  price: euro(11850),
  mileage: feature(104, { value: 93000, unit: Unit.UnitKilometer }),
  carFuel: feature(151, option('Benzină')),
  carTransmission: feature(101, option('Automată')),
};

const flat: CardAdvert = {
  id: 'flat',
  title: 'Apartament cu două camere, 64 m²',
  state: Ad_State.AdStatePublic,
  reseted: 1798766863,
  images: feature(14, ['flat-90-1.jpg']),
  price: feature(2, {
    value: 1495,
    unit: Unit.UnitEur,
    mode: PriceMode.PmFrom,
    measurement: Unit.UnitMeterSquare,
  }),
  firstPayment: feature(1344, 16000),
  profileStatus: feature(795, option('Agenție imobiliară autorizată', 18894)),
};

const labelled = (label: CardAdvert['label']): CardAdvert => ({ ...flat, firstPayment: null, label });
const red = { r: 232, g: 62, b: 62, a: 1 };
const violet = { r: 128, g: 84, b: 200, a: 1 };

const cards: Record<string, Omit<AdListItemProps, 'cardType'>> = {
  car: { ad: car },
  'flat of an agency': { ad: flat },
  booster: { ad: car, adType: 'booster' },
  'booster with label': {
    ad: labelled({ enable: true, title: 'Urgent', color: red, gradient: null }),
    adType: 'booster',
  },
  'gradient label, frame': {
    ad: {
      ...labelled({ enable: true, title: 'Preț nou', color: null, gradient: { from: violet, to: red } }),
      frame: { enable: true },
    },
  },
  'animation and frame': { ad: { ...car, animationAndFrame: { enable: true } } },
  expired: { ad: { ...car, isExpired: true } },
  blocked: { ad: { ...car, state: Ad_State.AdStateBlocked } },
  'no photo, price or date': { ad: { id: 'empty', title: 'Cățeluș caută o familie' } },
  'no action': { ad: flat, iconType: 'empty' },
};

const Cases = () => (
  <Wall>
    {(['horizontal', 'vertical'] as const).map((cardType) =>
      Object.entries(cards).map(([name, card]) => (
        <Place key={cardType + name} $isHalf={cardType === 'vertical'}>
          <Case name={name}>
            <AdListItem cardType={cardType} {...card} />
          </Case>
        </Place>
      )),
    )}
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

export const entry = { title: 'AdListItem', Cases };
