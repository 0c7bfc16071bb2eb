/*
 * Filters the advert's groups twice: first the controls within each group, then the groups left
 * without any. The order of groups and controls is kept, and the input isn't changed.
 */
import { TRANSPORT_CATEGORY_ID } from '@/config/catalogue';
import { FeatureIdsEnum } from '@/config/features';
import type { FullAdvert } from './fullAdvert';

type Group = NonNullable<FullAdvert['groups']>[number];
type Control = NonNullable<Group['controls']>[number];

/** A characteristic with its value. */
export type CharacteristicControl = Control & { feature: NonNullable<Control['feature']> };
export type CharacteristicGroup = { title: string | null; controls: CharacteristicControl[] };

/**
 * A numeric enum's values include its member names as strings, so only the numbers are kept as
 * ids.
 */
const shownElsewhere = new Set<number>(Object.values(FeatureIdsEnum).filter((id) => typeof id === 'number'));

/** The advert's characteristics, without those that other blocks of the page show. Vehicles keep their offer type. */
export function readCharacteristics(groups: FullAdvert['groups'] | undefined, categoryId?: number) {
  const isListed = (control: Control): control is CharacteristicControl => {
    const id = control.feature?.id;
    // A control without a feature can't be shown, and dropping it here makes the type guard true.
    if (id === undefined) return false;
    // The offer type's id is in shownElsewhere, so this exception must come before that check.
    const isOfferOfTransport = id === FeatureIdsEnum.OFFER_TYPE && categoryId === TRANSPORT_CATEGORY_ID;
    return isOfferOfTransport || !shownElsewhere.has(id);
  };

  return (groups ?? [])
    .map(
      ({ title, controls }): CharacteristicGroup => ({ title, controls: (controls ?? []).filter(isListed) }),
    )
    .filter(({ controls }) => controls.length > 0);
}
