/*
 * Checks look-ups of towns and map points that answer late, in the wrong order or not at all.
 * Client queries stay pending in mockAnswers until a test settles them, so the test decides when
 * and in which order answers arrive. The hooks read their screen parameters from mockParams and
 * write to address, where "3.value" is the place on the map, "10.value" the street and "11.value"
 * the house number.
 */
import { act, renderHook } from '@testing-library/react';
import { useForm } from 'react-hook-form';
import { FeatureTypeId } from '@/config/adForm';
import type { AdForm } from '@/config/adFormTypes';
import { FeatureType } from '@/config/schemaTypes';
import { showAlert } from '@/platform/alert';
import { useSearchAdress } from '../fields/address/useSearchAdress';
import { useCreationMapSelect } from './useCreationMapSelect';
import { useDropDownPage } from './useDropDownPage';

type Answer = { resolve: (data: object) => void; reject: (error: Error) => void };

/**
 * Jest lifts the mock calls above the imports and lets their factories use outer variables whose
 * names begin with "mock".
 */
let mockAnswers: Answer[] = [];
let mockParams: object = {};
const mockLeave = jest.fn();

jest.mock('@apollo/client', () => ({
  ...jest.requireActual('@apollo/client'),
  // Answers at once with one street, unlike the client's queries below.
  useQuery: () => ({
    data: { streetsListResponse: [{ id: 1, name: 'Independenței', centroid: { lat: 47.76, lon: 27.91 } }] },
  }),
  useApolloClient: () => ({
    query: () =>
      new Promise((resolve, reject) => {
        // Wraps the data as the client's result does, so a test passes the bare response.
        mockAnswers.push({ resolve: (data) => resolve({ data }), reject });
      }),
  }),
}));
jest.mock('@/graphql/api', () => ({ api: { ad_form: { GetFeatureOptions: () => ({}) } } }));
// The screen counts as focused, otherwise a failed town look-up would show no alert.
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => true }) }));
jest.mock('@/routes/useScreenParams', () => ({ useScreenParams: () => mockParams }));
jest.mock('@/hooks/useLeaveScreen', () => ({ useLeaveScreen: () => mockLeave }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

/** The advert's address in the form. */
let address: Record<string, unknown>;
/**
 * Drops the third argument, with which the map asks for validation.
 */
const setValue = (path: string, value: unknown) => {
  address[path] = value;
};

const chisinau = { id: 12, title: { translated: 'Chișinău' } };
const balti = { id: 13, title: { translated: 'Bălți' } };

/**
 * The town field is required, so pressing its saved choice again changes nothing unless lacksPlace
 * is set or a look-up has failed.
 */
const openTowns = (selectedValue: number | string = '', lacksPlace = false) => {
  const onFieldChange = jest.fn();
  mockParams = {
    field: {
      title: 'Localitatea',
      validator: { required: true },
      feature: { id: FeatureTypeId.LOCALITY, type: FeatureType.FeatureOptions, options: [chisinau, balti] },
    },
    selectedValue,
    lacksPlace,
    onFieldChange,
    setValue,
  };
  return { onFieldChange, ...renderHook(useDropDownPage) };
};

/**
 * The coordinates are texts here, so opening the map also tests their conversion to numbers.
 */
const openMap = () => {
  mockParams = { mapData: { currentFeature: { lat: '47.1', lon: '28.1', zoom: 17 } }, setValue };
  return renderHook(useCreationMapSelect);
};
/**
 * The shown place keeps the zoom of 14.6, while the form gets it rounded to 15.
 */
const click = { lat: 46, lon: 29, zoomLevel: 14.6 };
/**
 * Has no building, so the saved house number is empty.
 */
const street = (streetName: string) => ({ mapReverse: { street: { streetName, location: 'Bălți' } } });

beforeEach(() => {
  jest.clearAllMocks();
  mockAnswers = [];
  // Starts with a complete previous address, so a test can see what was removed and what was kept.
  address = { '3.value': { lat: 1, lon: 1 }, '10.value': 'Pușkin', '11.value': '5' };
});

it('chooses one town of two quick presses, and closes when its place is found', async () => {
  const { result, onFieldChange } = openTowns();
  await act(async () => {
    // Both presses happen before a new render, so state could not stop the second one; the ref in
    // the hook does.
    result.current.handlePress(balti);
    result.current.handlePress(chisinau);
  });
  expect(onFieldChange.mock.calls).toEqual([[{ translated: 'Bălți', value: 13 }]]);
  // The page stays open until the town's place is known.
  expect(mockLeave).not.toHaveBeenCalled();

  await act(async () =>
    mockAnswers[0]?.resolve({ citiesListResponse: [{ centroid: { lat: 47.7, lon: 27.9 } }] }),
  );
  expect(address).toEqual({ '3.value': { lat: 47.7, lon: 27.9, zoom: 11 }, '10.value': '', '11.value': '' });
  expect(mockLeave).toHaveBeenCalledTimes(1);
});

// The last two numbers are the expected closings and alerts. An unknown town still closes the
// page, as the choice itself is valid, but a failed request keeps it open so that the seller can
// try again.
it.each([
  ['unknown', (answer?: Answer) => answer?.resolve({ citiesListResponse: [] }), 1, 0],
  ['not loaded', (answer?: Answer) => answer?.reject(new Error('Network request failed')), 0, 1],
])('leaves no pin in the previous town when the new one is %s', async (_, settle, closings, alerts) => {
  const { result } = openTowns();
  // The void keeps act from waiting for the press, which can't finish before the look-up is
  // settled in the next step.
  await act(async () => void result.current.handlePress(balti));
  await act(async () => settle(mockAnswers[0]));
  expect(address['3.value']).toBeNull();
  expect(mockLeave).toHaveBeenCalledTimes(closings);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});

it('lets the seller choose the previous town again after a failed look-up', async () => {
  const { result, onFieldChange } = openTowns(chisinau.id);
  for (const town of [balti, chisinau]) {
    await act(async () => void result.current.handlePress(town));
    await act(async () => mockAnswers.pop()?.reject(new Error('Network request failed')));
  }
  // Chișinău was the choice when the page opened. If the failure had not emptied the saved choice,
  // this press would count as a repeated one and not be reported.
  expect(onFieldChange).toHaveBeenLastCalledWith({ translated: 'Chișinău', value: 12 });
});

it('looks up the chosen town again if the advert has no place yet', async () => {
  const { result } = openTowns(balti.id, true);
  await act(async () => void result.current.handlePress(balti));
  await act(async () =>
    mockAnswers[0]?.resolve({ citiesListResponse: [{ centroid: { lat: 47.7, lon: 27.9 } }] }),
  );
  expect(address['3.value']).toMatchObject({ lat: 47.7, lon: 27.9 });
});

it('saves the last point with its own address, also after the map has closed', async () => {
  const { result, unmount } = openMap();
  await act(async () => {
    result.current.handleMapClick({ ...click, lat: 45 });
    result.current.handleMapClick(click);
  });
  unmount();
  await act(async () => {
    // The newer query answers first. The older answer, with "Pușkin", comes last and must not
    // replace it.
    mockAnswers[1]?.resolve(street('Independenței'));
    mockAnswers[0]?.resolve(street('Pușkin'));
  });
  // The text ends with a blank because the house number is missing. The undefined city id doesn't
  // matter to toEqual.
  expect(address).toEqual({
    '3.value': { lat: 46, lon: 29, pitch: 0, bearing: 0, zoom: 15, addrText: 'Bălți, Independenței ' },
    '10.value': 'Independenței',
    '11.value': '',
  });
});

it('leaves the pin in a street that was chosen before the town was found', async () => {
  const { result } = openTowns();
  await act(async () => void result.current.handlePress(balti));
  const { result: search } = renderHook(() =>
    useSearchAdress({ form: useForm() as AdForm, setValue, isAdressNumberInput: false, onClose: () => {} }),
  );
  // The street is picked while the town is still being looked up, so the town's centre at 47.7
  // must not replace 47.76.
  act(() => search.current.entries[0]?.pick());
  await act(async () =>
    mockAnswers[0]?.resolve({ citiesListResponse: [{ centroid: { lat: 47.7, lon: 27.9 } }] }),
  );
  expect(address['3.value']).toMatchObject({ lat: 47.76, lon: 27.91 });
});

it('puts the pin back when its address was not found', async () => {
  const { result } = openMap();
  // The centre has the longitude first, the reverse of the order in the parameters.
  const opened = { center: [28.1, 47.1], zoom: 17 };
  expect(result.current.place).toEqual(opened);

  await act(async () => void result.current.handleMapClick(click));
  expect(result.current.place).toEqual({ center: [29, 46], zoom: 14.6 });
  await act(async () => mockAnswers[0]?.reject(new Error('Network request failed')));

  expect(result.current.place).toEqual(opened);
  // A failed look-up saves nothing, so the form keeps the street that matches the restored pin.
  expect(address['10.value']).toBe('Pușkin');
  expect(showAlert).toHaveBeenCalledTimes(1);
});
