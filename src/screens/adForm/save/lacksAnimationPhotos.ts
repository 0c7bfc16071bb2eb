import { isPackageActive } from '@/adverts/activePackage';
import type { AdFormVars } from '@/config/adForm';
import type { OfferedPackage } from '../load/fetchForm';

/** An animation is made of the advert's photos. */
const LEAST_ANIMATED_PHOTOS = 2;

type Choice = {
  chosen?: Pick<OfferedPackage, 'animation' | 'frameAndAnimation'>;
  /** The package with which the advert came into the form. */
  own: AdFormVars['selectedPackage'];
  /** Not every offer type has them. */
  photos?: string[];
};

/** Whether a package would be bought for an animation that can't be made. One that runs stops nobody from changing its advert. */
export const lacksAnimationPhotos = ({ chosen, own, photos }: Choice) =>
  !isPackageActive(own) &&
  !!(chosen?.animation?.enabled || chosen?.frameAndAnimation?.enabled) &&
  !!photos &&
  photos.length < LEAST_ANIMATED_PHOTOS;
