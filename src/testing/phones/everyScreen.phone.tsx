/*
 * Renders the whole app, signs in, and opens the screens in turn: first those that open by name,
 * then the pages behind a form's button and the sheets inside screens. `visit` does the shared
 * work: it opens something, waits until the requests have settled and examines the rendered tree.
 * Problems are collected under the name of the current screen and compared with an empty list at
 * the end, so one run shows the failures of many screens. All steps share one app and session, so
 * signing in has to come first.
 */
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
import { areRequestsSettled, QUIET_TIME } from './countedFetch';
import { formPages, sheetsInScreens, skipped } from './openedByButtons';
import { findUnsupported, readableBesideSheets } from './unsupportedOnPhones';

/**
 * Milliseconds for a single wait, either for a screen's requests or for a button. The test as a
 * whole has its own limit, given at its end.
 */
const TIMEOUT = 20_000;
/** Milliseconds until an open sheet has the screen reader's focus. */
const SHEET_FOCUS_DELAY = 600;

/** Ignored: warnings about fields that the sandbox leaves out, and about gestures inside a library. */
const ignoredWarnings = /go\.apollo\.dev|Some of the callbacks in the gesture are worklets/;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Waits for a screen's requests, and for those that follow their answers. */
async function settle() {
  const end = Date.now() + TIMEOUT;
  // Waits before the first check: a screen that has just opened may not have sent its requests
  // yet, and a count of zero would look settled.
  do {
    await wait(QUIET_TIME);
    if (Date.now() > end) throw new Error('its requests don’t end');
  } while (!areRequestsSettled());
}

/** The error's text, with the line of the app's code that caused it. */
function describeError(error: unknown) {
  if (!(error instanceof Error)) return String(error);
  // Lines of the stack within `node_modules` are blanked first, so that a library's own `src/`
  // folder isn't taken for the app's. What remains gives, for example, `src/app/Root.tsx:12:5`.
  const line = /src\/[^\s)]+/.exec(error.stack?.replace(/.*node_modules.*/g, '') ?? '')?.[0];
  return `${error.name}: ${error.message.split('\n')[0]}${line ? ` (${line})` : ''}`;
}

test('every screen renders without an error', async () => {
  // A set, since a screen that renders repeatedly may log the same error each time.
  const errors = new Set<string>();
  let screenName = 'start';
  const report = (error: unknown) => errors.add(`${screenName}: ${describeError(error)}`);
  jest.spyOn(console, 'error').mockImplementation((...logged) => {
    // Prefers an `Error` among the logged values, because its stack leads to the line in the app;
    // a formatted message has none.
    if (!ignoredWarnings.test(logged[0]))
      report(logged.find((part) => part instanceof Error) ?? format(...logged));
  });

  const { UNSAFE_root, toJSON, unmount } = render(<Root />);
  // Catches what opening or waiting throws, so that a broken screen is reported and the next one
  // still gets its visit.
  const visit = async (name: string, open: () => unknown) => {
    screenName = name;
    try {
      await open();
      await settle();
      const rendered = toJSON();
      for (const problem of findUnsupported(rendered)) report(problem);
      for (const text of readableBesideSheets(rendered))
        report(`a screen reader can leave the open sheet for "${text}"`);
    } catch (error) {
      report(error);
    }
  };

  const findLastProps = (matches: (props: Record<string, unknown>) => boolean) =>
    UNSAFE_root.findAll(({ props }) => matches(props)).at(-1)?.props;
  /** Waits for the button: a form renders some rows later, and others only when their group is expanded. */
  const findButton = async (name: string, matches: Parameters<typeof findLastProps>[0]) => {
    // Looks for the button before expanding anything, then opens one collapsed group per round,
    // the last in the tree, and gives it time to render.
    for (const end = Date.now() + TIMEOUT; Date.now() < end; await wait(QUIET_TIME)) {
      const button = findLastProps(matches);
      if (button) return button;
      findLastProps(({ expanded, toggle }) => expanded === false && !!toggle)?.toggle();
    }
    throw new Error(`there is no "${name}"`);
  };

  await visit('home', () => {});
  await visit('sign-in', () => signIn('ana', 'parola123'));
  const openedElsewhere = [...skipped, ...formPages.map(({ page }) => page)];
  for (const name of everyRoute.filter((route) => !openedElsewhere.includes(route))) {
    await visit(name, () => {
      // paid screens show the selected adverts
      selectAdverts([ownId]);
      openByName(name, paramsOf[name]);
    });
    // A visit of its own, so that errors from leaving a screen are told apart from those of
    // showing it.
    await visit(`home after ${name}`, () => openByName(Route.HOME));
  }
  for (const { page, openForm, button } of formPages) {
    await visit(`the form below ${page}`, openForm);
    await visit(page, async () => {
      const { action } = await findButton(button, (props) => props.title === button && !!props.action);
      action();
      await settle();
      // Without this check, a press that does nothing would pass: the form below has no errors to
      // report.
      if (navigationRef.getCurrentRoute()?.name !== page) throw new Error(`"${button}" doesn't open it`);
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
      const focusEvents = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
      // From the second sheet on, `spyOn` returns the existing spy, which still holds the calls
      // for earlier sheets.
      focusEvents.mockClear();
      onPress({ nativeEvent: {} });
      await settle();
      await wait(SHEET_FOCUS_DELAY);
      const opened = findLastProps((props) => !!props['aria-modal']);
      if (!opened) throw new Error(`"${button}" doesn't open it`);
      const focused = focusEvents.mock.calls.map(
        ([part]) => (part as unknown as Component<PropsWithChildren>).props,
      );
      // The focus has to land on the part whose content is the sheet's label, such as its title,
      // and not just anywhere.
      if (!focused.some(({ children }) => children === opened['aria-label']))
        throw new Error("it opens without moving a screen reader's focus into it");
    });
    await visit(`home after ${sheet}`, () => openByName(Route.HOME));
  }
  // Comes before the comparison, so that errors logged while the app is taken down count too.
  unmount();
  expect([...errors]).toEqual([]);
}, 600_000);
