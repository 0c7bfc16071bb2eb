/*
 * Runs the header's back button through a real stack of three screens. The steps build on each
 * other: each starts from the stack that the previous one left, so their order matters.
 */
import { createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { render } from '@/testing/render';
import Header from './Header';

jest.mock('@/routes/openRoute', () => ({ openRoute: jest.fn() }));

type Screens = { First: undefined; Second: undefined; Third: undefined };

const navigation = createNavigationContainerRef<Screens>();
const Stack = createNativeStackNavigator<Screens>();
const ownAction = jest.fn();

/**
 * Screens below the top one stay mounted with their own headers, so the last button found is the
 * one on top.
 */
const pressBack = () => act(() => fireEvent.click(screen.getAllByTestId('header.back_button').at(-1)!));

it('goes back, or home if there is no previous screen, unless the screen has its own action', () => {
  render(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="First">{() => <Header pageTitle="First" />}</Stack.Screen>
      <Stack.Screen name="Second">{() => <Header pageTitle="Second" />}</Stack.Screen>
      <Stack.Screen name="Third">{() => <Header backBtnCustomAction={ownAction} />}</Stack.Screen>
    </Stack.Navigator>,
    { navigation },
  );

  // The stack is now First, Third. The custom action replaces going back, so Third stays.
  act(() => navigation.navigate('Third'));
  pressBack();
  expect(ownAction).toHaveBeenCalledTimes(1);
  expect(navigation.getCurrentRoute()?.name).toBe('Third');

  // The stack is now First, Third, Second, so going back leads to Third, whatever the order of
  // declaration.
  act(() => navigation.navigate('Second'));
  pressBack();
  expect(navigation.getCurrentRoute()?.name).toBe('Third');

  // Leaves First alone in the stack, so the button has to open the home tab.
  act(() => navigation.goBack());
  pressBack();
  expect(openRoute).toHaveBeenCalledWith([ScreenNamesEnum.MAIN_TABS, ScreenNamesEnum.HOME_TAB]);
});
