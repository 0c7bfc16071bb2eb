/*
 * Searches streets of the chosen town, or house numbers of the chosen street, and writes the pick
 * into the form. Both modes use one streets request: typed text is its query for streets, but only
 * filters the received buildings for houses. A picked street already carries its place, while a
 * picked house needs a second request for it. Each way of finishing ends with onClose.
 */
import { useApolloClient, useQuery } from '@apollo/client';
import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { GET_STREET_NUMBER, GET_STREETS_LIST, type MapStreet } from '@/api/rest/addresses';
import { FeatureTypeId } from '@/config/adForm';
import type { AdForm, MapLocation } from '@/config/adFormTypes';
import { api } from '@/graphql/api';
import { useIsMounted } from '@/hooks/useIsMounted';
import { setAdFormVars } from '@/state/adForm';
import { beginPlaceChange } from '../../pages/placeChange';
import { locationOf, typedLocation } from './mapLocations';

export type AddressSearchProps = {
  form: AdForm;
  setValue: AdForm['setValue'];
  /** Searches house numbers in the chosen street, instead of streets. */
  isAdressNumberInput: boolean;
  onClose: () => void;
};

const LOCALITY = Number(FeatureTypeId.LOCALITY);
const NO_STREETS: MapStreet[] = [];

export function useSearchAdress({ form, setValue, isAdressNumberInput, onClose }: AddressSearchProps) {
  const [inputText, handleSetQuery] = useState('');
  // Empty while no house is being looked up. It stays set until the search closes, which keeps the
  // entries disabled.
  const [pickedKey, setPickedKey] = useState('');
  const isOpen = useIsMounted();
  const client = useApolloClient();
  const street: string = useWatch({ control: form.control, name: `${FeatureTypeId.STREET}.value` }) || '';
  const locality = useLocalityName(form);
  // For houses the query stays the same during typing, so letters cause no new requests.
  const query = isAdressNumberInput ? street : inputText;

  const { data, previousData, error, loading, refetch } = useQuery(GET_STREETS_LIST, {
    variables: { query, location: locality },
    fetchPolicy: 'no-cache',
    skip: !query || !locality,
    context: { needs: 'streetsListResponse' },
  });
  // During loading the previous answer stays, so the list doesn't vanish between letters. After a
  // failure or a skipped request it isn't used.
  const answer = (data ?? (loading ? previousData : undefined))?.streetsListResponse;
  // an empty answer is an object instead of a list
  const found = Array.isArray(answer) ? answer.filter((item) => item?.name) : NO_STREETS;

  const write = (feature: FeatureTypeId, value: string | MapLocation) =>
    setValue(`${feature}.value`, value, { shouldValidate: true, shouldDirty: true });
  const currentPlace = (): MapLocation | undefined =>
    form.getValues(`${FeatureTypeId.MAP}.value`) || undefined;

  const moveTo = (place: MapLocation) => {
    // ignore the pending answer for a town or a point of the map
    beginPlaceChange();
    write(FeatureTypeId.MAP, place);
  };

  // A street without coordinates takes over the previous ones. If there are none either, the map
  // value is left alone and only the name is written.
  const pickStreet = ({ name, centroid }: MapStreet) => {
    const place = locationOf(centroid, currentPlace());
    if (place) moveTo(place);
    write(FeatureTypeId.STREET, name);
    onClose();
  };

  // The number is written only together with a found place. An unknown house or a failed request
  // changes nothing, yet still closes the search.
  const pickHouse = async (number: string) => {
    setPickedKey(number);
    try {
      const { data: house } = await client.query({
        query: GET_STREET_NUMBER,
        variables: { location: locality, query: street, number },
        fetchPolicy: 'network-only',
      });
      // the search was closed, and another house may have been chosen
      if (!isOpen.current) return;
      // The place before the pick is kept as the centre. From lat 47, lon 28 to a house at 47.1,
      // 28.2, the result has center_lat 47, center_lon 28, lat 47.1 and lon 28.2.
      const { lat: center_lat = 0, lon: center_lon = 0 } = currentPlace() ?? {};
      const place = locationOf(house.streetNumberResponse?.centroid);
      if (place) {
        write(FeatureTypeId.NUMBER_STREET, number);
        moveTo({ center_lat, center_lon, ...place });
      }
    } catch {
      // the address stays as it was
    }
    onClose();
  };

  // With town "Springfield", street "Main" and typed "5", the field gets "5" and the map text is
  // "Springfield, Main 5".
  const keepTyped = () => {
    const line = isAdressNumberInput ? `${street} ${inputText}` : inputText;
    write(isAdressNumberInput ? FeatureTypeId.NUMBER_STREET : FeatureTypeId.STREET, inputText);
    write(FeatureTypeId.MAP, typedLocation(currentPlace(), `${locality}, ${line}`));
    onClose();
  };

  // Buildings come from the first street found. Typed "1" keeps "1", "12" and "21"; an empty text
  // keeps them all.
  const houses = found[0]?.buildings?.filter((number) => number?.includes(inputText)) ?? [];

  return {
    inputText,
    handleSetQuery,
    error,
    loading,
    refetch,
    /** The house whose place is being looked up. */
    pickedKey,
    keepTyped,
    entries: isAdressNumberInput
      ? houses.map((number) => ({ key: number, title: number, pick: () => pickHouse(number) }))
      : found.map((item) => ({ key: String(item.id), title: item.name, pick: () => pickStreet(item) })),
  };
}

/** The name of the chosen town. Its drop-down has loaded the options, so they are in the cache. */
function useLocalityName({ control }: AdForm) {
  const region = useWatch({ control, name: `${FeatureTypeId.REGION}.value.value` });
  const chosen = useWatch({ control, name: `${FeatureTypeId.LOCALITY}.value.value` });
  const { data } = api.ad_form.GetFeatureOptions({
    variables: {
      input: {
        id: LOCALITY,
        parentId: Number(region),
        categoryId: Number(setAdFormVars().subcategory.id),
      },
    },
    fetchPolicy: 'cache-only',
    skip: !region,
  });
  // Compared as strings, because the ids may be numbers on one side and strings on the other. No
  // match gives an empty name, which skips the streets request.
  const locality = data?.feature?.options?.find(({ id }) => String(id) === String(chosen));
  return locality?.title?.translated ?? '';
}
