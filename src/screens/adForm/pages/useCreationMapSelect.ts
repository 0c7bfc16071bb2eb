/*
 * Keeps the place shown on the map and saves it in the form together with its address. A press
 * moves the pin at once, then asks for the nearest address; the answer is saved if no newer place
 * was chosen meanwhile, and a failure brings back the last saved place. The order of choices is
 * shared with the town page through beginPlaceChange.
 */
import { type ApolloError, useApolloClient } from '@apollo/client';
import { useRef, useState } from 'react';
import { sameUserFailureAlert } from '@/api/failures';
import { MAP_REVERSE_GEO, type NearestAddress } from '@/api/rest/addresses';
import { FeatureTypeId } from '@/config/adForm';
import type { MapLocation } from '@/config/adFormTypes';
import { CHISINAU_CENTER_COORDINATE } from '@/config/map';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { MapClick } from '@/map/place/LocationPickerMap';
import type { Position } from '@/platform/map/types';
import { useScreenParams } from '@/routes/useScreenParams';
import { beginPlaceChange } from './placeChange';

type Place = { center: Position; zoom: number };

const OPENING_ZOOM = 15;

/**
 * Coordinates may be texts. If one is missing, zero or not a number, the map opens at the centre
 * of Chișinău. The pair is turned round, as a position has the longitude first.
 */
const openingPlace = ({ lat, lon, zoom }: MapLocation): Place => ({
  center: Number(lat) && Number(lon) ? [Number(lon), Number(lat)] : CHISINAU_CENTER_COORDINATE,
  zoom: zoom || OPENING_ZOOM,
});

/** A press on the map moves the pin, and saves the place with its nearest address in the form. */
export function useCreationMapSelect() {
  const { mapData, setValue } = useScreenParams(ScreenNamesEnum.MAP);
  const client = useApolloClient();
  const [place, setPlace] = useState(() => openingPlace(mapData.currentFeature));
  // Where the pin returns after a failure. A ref, so that a handler still waiting for its answer
  // reads the newest saved place and not that of its own render.
  const savedPlace = useRef(place);

  // A building is preferred to a street. With neither, street and number are written as empty
  // texts, so the old address doesn't stay beside the new pin.
  const save = (chosen: Place, address: NearestAddress | null) => {
    const { location, streetName } = address?.building ?? address?.street ?? {};
    const number = address?.building?.number;
    const [lon, lat] = chosen.center;
    const write = (id: FeatureTypeId, value: unknown) =>
      setValue(`${id}.value`, value, { shouldDirty: true, shouldValidate: true });

    savedPlace.current = chosen;
    write(FeatureTypeId.MAP, {
      lat,
      lon,
      pitch: 0,
      bearing: 0,
      zoom: Math.round(chosen.zoom),
      id: address?.city?.id,
      addrText: location ? `${location}, ${streetName ?? ''} ${number ?? ''}` : '',
    } satisfies MapLocation);
    write(FeatureTypeId.STREET, streetName ?? '');
    write(FeatureTypeId.NUMBER_STREET, number ?? '');
  };

  const handleMapClick = async ({ lat, lon, zoomLevel }: MapClick) => {
    // Without a zoom there is no complete place, so the press is ignored before it outdates a
    // pending look-up.
    if (!zoomLevel) return;
    const chosen: Place = { center: [lon, lat], zoom: zoomLevel };
    setPlace(chosen);
    const isLatest = beginPlaceChange();
    const alertForSameUser = sameUserFailureAlert();
    try {
      const { data } = await client.query({
        query: MAP_REVERSE_GEO,
        variables: { lat, lon },
        fetchPolicy: 'no-cache',
      });
      // also if the seller has closed the map meanwhile
      if (isLatest()) save(chosen, data.mapReverse);
    } catch (error) {
      // An outdated failure must not move the pin, which already shows a newer choice.
      if (!isLatest()) return;
      setPlace(savedPlace.current);
      alertForSameUser(error as ApolloError);
    }
  };

  return { place, handleMapClick };
}
