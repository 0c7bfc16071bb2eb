import { FeatureTypeId, MAX_FEATURES_LENGHT } from '@/config/adForm';
import type { AdFormControl, AdFormOption, ChosenOption } from '@/config/adFormTypes';
import { FeatureType } from '@/config/schemaTypes';

/** Ids may be numbers or texts. */
export const isSameOption = (one: number | string, other: number | string) => String(one) === String(other);

/** Lets "chis" find "Chișinău". */
const withoutDiacritics = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** The options that match the search text. Long lists have a search, and titles above popular and other options. */
export function listOptions(options: AdFormOption[], searchText: string) {
  // keyboards add a blank after a suggested word
  const wanted = withoutDiacritics(searchText.trim());
  const found = options.filter(
    ({ title }) => title?.translated && withoutDiacritics(title.translated).includes(wanted),
  );
  const popular = found.filter(({ isTop }) => isTop);
  const others = found.filter(({ isTop }) => !isTop);
  const isLong = options.length > MAX_FEATURES_LENGHT;

  return {
    popular,
    others,
    isSearchable: isLong,
    isTitled: isLong && popular.length > 0 && others.length > 0,
  };
}

const { REGION, LOCALITY, SECTOR } = FeatureTypeId;

type ChoiceEffects = {
  /** The form is loaded again for a new offer type. */
  offerType?: string;
  /** The street and house number belong to the previous place. */
  movesAdvert: boolean;
  /** The field's new value: "" removes the choice, undefined keeps it. */
  choice?: ChosenOption | '';
  /** The town to look up on the map. */
  town?: string;
};

/** What changes in the form when an option is pressed. */
export function effectsOfChoice(
  { feature, validator }: AdFormControl,
  selected: number | string,
  { id, title }: AdFormOption,
): ChoiceEffects {
  const translated = title?.translated ?? '';
  const isSelected = isSameOption(id, selected);
  const mustStay = isSelected && validator.required;

  return {
    offerType: feature.type === FeatureType.FeatureOfferType ? String(id) : undefined,
    movesAdvert: [REGION, LOCALITY, SECTOR].includes(feature.id),
    choice: mustStay ? undefined : isSelected ? '' : { translated, value: id },
    town: feature.id === LOCALITY ? translated : undefined,
  };
}
