import { readMembers, readNumber, readOption, readText } from '@/graphql/featureValues';
import type { FullAdvert } from './fullAdvert';

/** A digit, a Cyrillic letter or a plain Latin one. Addresses without any are punctuation or an initial such as "Ș". */
const readable = /[\w\u0400-\u04ff]/;

const numberOrText = (value: unknown) => readText(value) ?? readNumber(value)?.toString();

/** The advert's address and its coordinates. */
export function readPlace(ad?: FullAdvert | null) {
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
