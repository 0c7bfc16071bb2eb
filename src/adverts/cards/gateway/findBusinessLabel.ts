/*
 * Collects the labels shown over the picture, in a fixed order: transmission, engine, agency.
 * BusinessLabels draws them in that order.
 */
import { REAL_ESTATE_AUTHOR_AGENCY_ID } from '@/config/limits';
import { readOption } from '@/graphql/featureValues';
import type { ThemeColors } from '@/theme/themes';
import type { CardAdvert } from './cardAdvert';

export type BusinessLabel = {
  /**
   * Serves as the React key of the chip, so it must differ between the labels of one advert.
   */
  id: number;
  /** Also the name of the label's glyph. */
  type: 'transmission' | 'engine' | 'real_estate';
  title: string;
  /**
   * Empty leaves the choice of a default to BusinessLabels.
   */
  color: keyof ThemeColors | '';
};

type Labelled = Pick<CardAdvert, 'carTransmission' | 'carFuel' | 'profileStatus'>;

export function findBusinessLabel({ carTransmission, carFuel, profileStatus }: Labelled): BusinessLabel[] {
  const labels: BusinessLabel[] = [];
  const add = (type: BusinessLabel['type'], id: number, title?: string) =>
    labels.push({ id, type, title: title ?? '', color: '' });

  // The presence of the feature decides, not its value: an unreadable title becomes an empty one.
  if (carTransmission) add('transmission', carTransmission.id, readOption(carTransmission.value).title);
  if (carFuel) add('engine', carFuel.id, readOption(carFuel.value).title);
  const author = readOption(profileStatus?.value);
  // Other authors, such as private sellers, get no label.
  if (author.optionId === REAL_ESTATE_AUTHOR_AGENCY_ID)
    add('real_estate', author.id ?? author.optionId, author.title);
  return labels;
}
