import { readMembers, readNumber, readOption, readText } from '@/graphql/featureValues';
import type { FullAdvert } from './fullAdvert';

/** Without one of these a line holds only punctuation, or the initials that people leave in place of a street. */
const readable = /[\w\u0400-\u04ff]/;

const numberOrText = (value: unknown) => readText(value) ?? readNumber(value)?.toString();

/** Where the advert's thing is, as a line and on the map. */
export function placeOf(ad?: FullAdvert | null) {
  const fullAddress = [
    readOption(ad?.region?.value).title,
    readOption(ad?.district?.value).title,
    readOption(ad?.city?.value).title,
    numberOrText(ad?.street?.value),
    numberOrText(ad?.building?.value),
  ]
    .filter(Boolean)
    .join(', ');
  const { lat, lon } = readMembers(ad?.map?.value);
  const centerCoordinates: [number, number] = [readNumber(lon) ?? 0, readNumber(lat) ?? 0];

  return {
    fullAddress,
    address: readable.test(fullAddress) ? fullAddress : '',
    centerCoordinates,
    mapCanBeOpened: centerCoordinates.every(Boolean),
  };
}
