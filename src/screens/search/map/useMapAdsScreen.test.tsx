/*
 * Runs useMapAdsScreen in a real navigation stack and compares the route names that are left. The
 * first group checks which params keep the map open, the second where the button leads and that a
 * double press navigates only once.
 */
import { createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import { render } from '@/testing/render';
import { useMapAdsScreen } from './useMapAdsScreen';

/**
 * Reduces the screen to what the hook returns: the text shows hasMap, and a click calls
 * handlePress.
 */
function MapAdsScreen() {
  const { hasMap, handlePress } = useMapAdsScreen();
  return (
    <button type="button" onClick={handlePress}>
      {hasMap ? 'map' : 'no map'}
    </button>
  );
}

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

/**
 * Starts on 'home' and navigates from there, so that the map has a screen below it to return to.
 */
const openMap = (params?: object) => {
  render(
    <Stack.Navigator>
      <Stack.Screen name="home">{() => null}</Stack.Screen>
      <Stack.Screen name="search-results">{() => null}</Stack.Screen>
      <Stack.Screen name="map-cluster" component={MapAdsScreen} />
    </Stack.Navigator>,
    { navigation },
  );
  act(() => navigation.navigate(...(['map-cluster', params] as never)));
};
const stack = () => navigation.getRootState()!.routes.map(({ name }) => name);

// The category is compared strictly, so the string '270' opens the list just like another category
// or no params at all. The list takes the map's place: 'map-cluster' is gone from the stack.
it.each([
  [{ categoryId: 270 }, 'map-cluster'],
  [{ categoryId: 658 }, 'search-results'],
  [{ categoryId: '270' }, 'search-results'],
  [undefined, 'search-results'],
])('opened with %j it shows %s', (params, shown) => {
  openMap(params);
  expect(stack()).toEqual(['home', shown]);
});

// With 25 adverts the list replaces the map. With 0 the list would be empty, so the button leaves
// for 'home' instead.
it.each([
  [25, ['home', 'search-results']],
  [0, ['home']],
])('its button leads from %d adverts to %j, also when it is pressed twice', (adsCounter, left) => {
  openMap({ categoryId: 270, adsCounter });
  const button = screen.getByText('map');
  // Both clicks share one act, so the second reaches the button before React has rendered the
  // result of the first.
  act(() => {
    fireEvent.click(button);
    fireEvent.click(button);
  });
  expect(stack()).toEqual(left);
});
