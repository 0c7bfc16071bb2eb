import { FeatureTypeId, MAX_FEATURES_LENGHT } from '@/config/adForm';
import type { AdFormControl, AdFormOption, ChosenOption } from '@/config/adFormTypes';
import { FeatureType } from '@/config/schemaTypes';

/** Ids come as numbers, and as texts. */
export const isSameOption = (one: number | string, other: number | string) => String(one) === String(other);

/** People type "chis" for "Chișinău". */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** What the page lists for a search text. Long lists have a search, and titles over popular and other options. */
export function listOptions(options: AdFormOption[], searchText: string) {
  // a phone's keyboard ends each word that it offers with a blank
  const wanted = plain(searchText.trim());
  const found = options.filter(({ title }) => title?.translated && plain(title.translated).includes(wanted));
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
  /** Decides about the rest of the form. */
  offerType?: string;
  /** The street and its number belong to the former place. */
  movesAdvert: boolean;
  /** What the field holds from now on: "" for no choice, and nothing new when it has to keep the one it has. */
  choice?: ChosenOption | '';
  /** Where the advert's place is to be looked for. */
  town?: string;
};

/** What a press on one of a field's options changes in the form. */
export function effectsOfChoice(
  { feature, validator }: AdFormControl,
  selected: number | string,
  { id, title }: AdFormOption,
): ChoiceEffects {
  const translated = title?.translated ?? '';
  const isSelected = isSameOption(id, selected);
  const keepsChoice = isSelected && validator.required;

  return {
    offerType: feature.type === FeatureType.FeatureOfferType ? String(id) : undefined,
    movesAdvert: [REGION, LOCALITY, SECTOR].includes(feature.id),
    choice: keepsChoice ? undefined : isSelected ? '' : { translated, value: id },
    town: feature.id === LOCALITY ? translated : undefined,
  };
}
