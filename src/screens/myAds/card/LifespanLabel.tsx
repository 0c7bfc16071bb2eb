/*
 * Shows the chip with the remaining days on a public advert, and renders nothing in other states
 * or once adDaysLeft gives zero or less.
 */
import { DaysLeftChip } from '@/adverts/cards/shared/DaysLeftChip';
import { Ad_State } from '@/config/schemaTypes';
import { adDaysLeft } from '@/config/utils/adDaysLeft';
import type { CabinetAdvert } from './cabinetAdvert';

export function LifespanLabel({ ad }: { ad: CabinetAdvert }) {
  const days = adDaysLeft(Number(ad.expire));
  return ad.state === Ad_State.AdStatePublic && days > 0 ? <DaysLeftChip days={days} /> : null;
}
