/*
 * Mounts a form in a real navigation stack, opens a page above it and changes the shared variables
 * as another form would. The form below must take over changes to its own advert only, and restore
 * its variables when it is in front again.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { initialCreationVars } from '@/config/adForm';
import { setAdFormVars } from '@/state/adForm';
import { patch } from '@/state/change';
import { useFormVariables } from './useFormVariables';

type Screens = { Form: undefined; Page: undefined };

const navigation = createNavigationContainerRef<Screens>();
const Stack = createNativeStackNavigator<Screens>();
/**
 * Set anew at each render of `Form`, so the assertions read the latest result of the hook.
 */
let shown: ReturnType<typeof useFormVariables>;

function Form() {
  shown = useFormVariables();
  return null;
}

const Blank = () => null;

const newIn = (id: string) => ({ ...initialCreationVars, subcategory: { id, title: '', url: '' } });

test('a form keeps its own variables while another form is open above it', () => {
  setAdFormVars(newIn('659'));
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Form" component={Form} />
        <Stack.Screen name="Page" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigation.navigate('Page'));
  act(() => patch(setAdFormVars, { offerType: '777' }));
  expect(shown.variables.offerType).toBe('777');

  act(() => setAdFormVars(newIn('1404')));
  // a late answer
  act(() => shown.changeVariables({ lang: 'ru' }));
  // The subcategories differ, 659 against 1404, so the late answer stays in the form's own
  // variables and the shared ones aren't touched.
  expect(setAdFormVars()).toEqual(newIn('1404'));

  // another new advert in the same subcategory is being saved: this form must not overwrite it
  const unheard = [{ sentAt: 1, subcategoryId: 659, titles: [], price: 0, photos: [] }];
  act(() => setAdFormVars({ ...newIn('659'), offerType: '777', lang: 'ru', unheard }));
  // Both are new adverts in 659 and count as the same one, yet the form keeps its own empty list.
  expect(shown.variables.unheard).toEqual([]);
  act(() => setAdFormVars(newIn('1404')));

  act(() => navigation.goBack());
  // Going back restores the offer type set while the form was covered and the language from the
  // late answer.
  expect(setAdFormVars()).toEqual({ ...newIn('659'), offerType: '777', lang: 'ru' });
  expect(shown.variables).toEqual(setAdFormVars());
});
