import { isPackageActive } from '@/adverts/activePackage';
import type { AdFormVars } from '@/config/adForm';
import type { OfferedPackage } from '../load/fetchForm';

const MIN_ANIMATED_PHOTOS = 2;

type Choice = {
  chosen?: Pick<OfferedPackage, 'animation' | 'frameAndAnimation'>;
  /** The advert's package when the form opened. */
  own: AdFormVars['selectedPackage'];
  /** Undefined if the offer type has no photos. */
  photos?: string[];
};

/** Whether the chosen package includes an animation, but the advert has too few photos for it. */
export const lacksAnimationPhotos = ({ chosen, own, photos }: Choice) =>
  // a running package must not prevent changes of its advert
  !isPackageActive(own) &&
  !!(chosen?.animation?.enabled || chosen?.frameAndAnimation?.enabled) &&
  !!photos &&
  photos.length < MIN_ANIMATED_PHOTOS;
