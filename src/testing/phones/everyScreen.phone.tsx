import { format } from 'node:util';
import { render } from '@testing-library/react-native/pure';
import type { Component, PropsWithChildren } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Root } from '@/app/Root';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import { openByName } from '@/navigation/openByName';
import { signIn } from '@/platform/account/signIn';
import { navigationRef } from '@/routes/navigationRef';
import { selectAdverts } from '@/state/paidServices';
import { everyRoute, ownId, paramsOf } from '../everyRoute';
import { readableBesideSheets, refusalsIn } from './refusals';
import { areRequestsSettled, QUIET_TIME } from './requests';
import { leftOut, partsOfForms, sheetsInScreens } from './visits';

const PATIENCE = 20_000;
/** Time for a sheet to open and to take the screen reader's focus. */
const SHEET_ARRIVAL = 600;

/** Ignored: warnings about fields that the sandbox leaves out, and about gestures inside a library. */
const ignoredWarnings = /go\.apollo\.dev|Some of the callbacks in the gesture are worklets/;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Waits for a screen's requests, and for those that follow their answers. */
async function settle() {
  const end = Date.now() + PATIENCE;
  do {
    await wait(QUIET_TIME);
    if (Date.now() > end) throw new Error('its requests never end');
  } while (!areRequestsSettled());
}

/** An error with the line of the app's code that caused it. */
function describeFault(fault: unknown) {
  if (!(fault instanceof Error)) return String(fault);
  const line = /src\/[^\s)]+/.exec(fault.stack?.replace(/.*node_modules.*/g, '') ?? '')?.[0];
  return `${fault.name}: ${fault.message.split('\n')[0]}${line ? ` (${line})` : ''}`;
}

test('every screen renders without a fault', async () => {
  const faults = new Set<string>();
  let place = 'start';
  const note = (fault: unknown) => faults.add(`${place}: ${describeFault(fault)}`);
  jest.spyOn(console, 'error').mockImplementation((...told) => {
    if (!ignoredWarnings.test(told[0])) note(told.find((part) => part instanceof Error) ?? format(...told));
  });

  const { UNSAFE_root, toJSON, unmount } = render(<Root />);
  const visit = async (name: string, open: () => unknown) => {
    place = name;
    try {
      await open();
      await settle();
      const drawn = toJSON();
      for (const refusal of refusalsIn(drawn)) note(refusal);
      for (const text of readableBesideSheets(drawn)) note(`"${text}" is read beside an open sheet`);
    } catch (error) {
      note(error);
    }
  };

  const lastWith = (isIt: (props: Record<string, unknown>) => boolean) =>
    UNSAFE_root.findAll(({ props }) => isIt(props)).at(-1)?.props;
  /** Waits for the button: a form renders some rows later, and others only when their group is expanded. */
  const findButton = async (name: string, isIt: Parameters<typeof lastWith>[0]) => {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await wait(QUIET_TIME)) {
      const button = lastWith(isIt);
      if (button) return button;
      lastWith(({ expanded, toggle }) => expanded === false && !!toggle)?.toggle();
    }
    throw new Error(`there is no "${name}"`);
  };

  await visit('home', () => {});
  await visit('sign-in', () => signIn('ana', 'parola123'));
  const openedElsewhere = [...leftOut, ...partsOfForms.map(({ page }) => page)];
  for (const name of everyRoute.filter((route) => !openedElsewhere.includes(route))) {
    await visit(name, () => {
      // paid screens show the selected adverts
      selectAdverts([ownId]);
      openByName(name, paramsOf[name]);
    });
    await visit(`home after ${name}`, () => openByName(Route.HOME));
  }
  for (const { page, openForm, button } of partsOfForms) {
    await visit(`the form below ${page}`, openForm);
    await visit(page, async () => {
      const { action } = await findButton(button, (props) => props.title === button && !!props.action);
      action();
      await settle();
      if (navigationRef.getCurrentRoute()?.name !== page) throw new Error(`"${button}" doesn't lead there`);
    });
    await visit(`a link over ${page}`, () => openByName(Route.LOGIN));
    await visit(`home after ${page}`, () => openByName(Route.HOME));
  }
  for (const { sheet, openScreen, button } of sheetsInScreens) {
    await visit(`the screen below ${sheet}`, openScreen);
    await visit(sheet, async () => {
      const { onPress } = await findButton(
        button,
        (props) => props['aria-label'] === button && !!props.onPress,
      );
      const lead = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
      lead.mockClear();
      onPress({ nativeEvent: {} });
      await settle();
      await wait(SHEET_ARRIVAL);
      const opened = lastWith((props) => !!props['aria-modal']);
      if (!opened) throw new Error(`"${button}" doesn't open it`);
      const reached = lead.mock.calls.map(
        ([part]) => (part as unknown as Component<PropsWithChildren>).props,
      );
      if (!reached.some(({ children }) => children === opened['aria-label']))
        throw new Error("it opens without moving a screen reader's focus into it");
    });
    await visit(`home after ${sheet}`, () => openByName(Route.HOME));
  }
  unmount();
  expect([...faults]).toEqual([]);
}, 600_000);
