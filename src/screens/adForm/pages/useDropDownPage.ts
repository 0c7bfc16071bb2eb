/*
 * Holds the state of the option page and carries out a press. The pure functions in options.ts say
 * what to list and what a press changes; this hook applies it to the form, then closes the page. A
 * town takes longer: its place is removed, looked up and written again before the page closes, and
 * after a failure the page stays open for another try.
 */
import { useApolloClient } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { GET_CITIES_LIST } from '@/api/rest/addresses';
import { FeatureTypeId } from '@/config/adForm';
import type { AdFormOption } from '@/config/adFormTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { showAlert } from '@/platform/alert';
import { isOffline } from '@/platform/fetch';
import { useScreenParams } from '@/routes/useScreenParams';
import { useAdFormChangeVars } from '@/state/useAdFormChangeVars';
import { effectsOfChoice, listOptions } from './options';
import { beginPlaceChange } from './placeChange';

const { LOCALITY, STREET, NUMBER_STREET, MAP } = FeatureTypeId;

const TOWN_ZOOM = 11;

export function useDropDownPage() {
  const { field, selectedValue, lacksPlace, onFieldChange, setValue } = useScreenParams(
    ScreenNamesEnum.CREATION_DROP_DOWN_PAGE,
  );
  const { options } = field.feature;
  const { t } = useTranslation();
  const client = useApolloClient();
  const navigation = useNavigation();
  const leaveScreen = useLeaveScreen();
  const { changeVariables } = useAdFormChangeVars();
  const [searchText, setSearchText] = useState('');
  // Marks the row at once, while savedChoice is what the next press is compared with.
  const [shownChoice, setShownChoice] = useState(selectedValue);
  /** Pressing this option again doesn't choose it. Empty after a failed look-up: then any option can be chosen. */
  const [savedChoice, setSavedChoice] = useState(
    lacksPlace && field.feature.id === LOCALITY ? '' : selectedValue,
  );
  const [isLocating, setIsLocating] = useState(false);
  // a second press would close the form too
  const isChosen = useRef(false);

  /** Removes the advert's place first, which is in the previous town: the look-up may fail. */
  const moveToTown = async (city: string) => {
    const isLatest = beginPlaceChange();
    setValue(`${MAP}.value`, null);
    const { data } = await client.query({ query: GET_CITIES_LIST, variables: { city } });
    const centroid = data.citiesListResponse?.[0]?.centroid;
    // Neither case is an error, so the page still closes. An unknown town leaves the place empty,
    // and an outdated answer leaves what the newer choice wrote.
    if (!centroid || !isLatest()) return;
    setValue(`${MAP}.value`, { lat: Number(centroid.lat), lon: Number(centroid.lon), zoom: TOWN_ZOOM });
  };

  const handlePress = async (option: AdFormOption) => {
    if (isChosen.current) return;
    const { offerType, movesAdvert, choice, town } = effectsOfChoice(field, savedChoice, option);

    if (offerType) changeVariables({ offerType });
    if (movesAdvert) {
      // Outdates a look-up that is still pending, since its late answer could fill in the street
      // and number that are cleared here.
      beginPlaceChange();
      setValue(`${STREET}.value`, '');
      setValue(`${NUMBER_STREET}.value`, '');
    }
    // The saved choice of a required field was pressed again: it stays, and so does the page.
    if (choice === undefined) return;

    // Must come before the look-up. A ref changes immediately, whereas state would let a second
    // press through until the next render.
    isChosen.current = true;
    onFieldChange(choice);
    setShownChoice(choice ? choice.value : '');
    if (town === undefined) return leaveScreen();

    setIsLocating(true);
    try {
      await moveToTown(town);
      leaveScreen();
    } catch (error) {
      isChosen.current = false;
      // The form already has the new town, but no place for it. Emptying this makes a press on the
      // same town a new choice that repeats the look-up.
      setSavedChoice('');
      setIsLocating(false);
      // The seller may have gone to another screen during the look-up, where the alert would make
      // no sense.
      if (navigation.isFocused())
        showAlert(t(isOffline(error as Error) ? 'error_no_internet' : 'error'), '', [{ text: 'OK' }]);
    }
  };

  return {
    title: field.title,
    ...listOptions(options, searchText),
    searchText,
    setSearchText,
    shownChoice,
    isLocating,
    handlePress,
  };
}
