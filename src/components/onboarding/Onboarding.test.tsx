/*
 * Plays a tour of two steps through `Onboarding` and checks what is on screen, what is stored
 * under one key and which actions go to the mocked analytics. The stored record carries over from
 * one mount to the next, so the first test mounts the tour three times: left unfinished, finished,
 * and then no longer shown.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { ScreenNamesEnum } from '@/config/screenNames';
import { phoneStorage } from '@/platform/storage';
import { render } from '@/testing/render';
import { Onboarding } from './Onboarding';
import type { HighlightProps, OnboardingStep } from './step';

jest.mock('@/analytics/analytics', () => ({ addAnalyticsEvent: jest.fn() }));

const KEY = 'onboarding_home';
const fresh = { isViewed: false, isSkiped: false, isViewedDate: '', isSkipedDate: '' };
/**
 * Draws the bubble alone, as the second step has no `ref` to show a copy of.
 */
const Highlight = ({ children }: HighlightProps) => children;

const steps: OnboardingStep[] = [
  {
    isStartStep: true,
    title: 'Welcome',
    description: '',
    buttons: [
      { title: 'start', action: 'next', type: 'primary' },
      { title: 'later', action: 'skip', type: 'simple' },
    ],
  },
  {
    title: 'Profile',
    description: 'All that is yours',
    HighlightComponent: Highlight,
    buttons: [{ title: 'go on', action: 'next', type: '' }],
  },
];

const scrollTo = jest.fn();
const tour = () =>
  render(
    <Onboarding
      screen={ScreenNamesEnum.HOME}
      steps={steps}
      scrollRef={{ current: { scrollTo } }}
      analyticsLocation={AnalyticsLocationsEnum.MAIN}
    />,
  );
/**
 * A missing record reads as null instead of failing to parse.
 */
const record = async () => JSON.parse((await phoneStorage.getItem(KEY)) ?? 'null');
const sentActions = () => jest.mocked(addAnalyticsEvent).mock.calls.map(([, params]) => params?.action);

// The tests share one key: without the removal, a tour finished in one of them would stay hidden
// in the next.
beforeEach(async () => {
  jest.clearAllMocks();
  await phoneStorage.removeItem(KEY);
});

it('shows its steps once, and starts again if it was left unfinished', async () => {
  const { unmount } = tour();
  await screen.findByText('Welcome');
  // Comparing strings also checks the order of the fields, which `toEqual` ignores.
  expect(JSON.stringify(await record())).toBe(JSON.stringify(fresh));
  expect(scrollTo).not.toHaveBeenCalled();
  unmount();

  // From here on only the second mount's scrolling and events count.
  jest.clearAllMocks();
  const second = tour();
  fireEvent.click(await screen.findByText('start'));
  expect(scrollTo).toHaveBeenCalledWith({ x: 0, y: 0, animated: true });
  const goOn = await screen.findByText('go on');
  await waitFor(() => {
    const texts = screen.getByRole('dialog', { name: 'Profile' }).getAttribute('aria-describedby');
    expect(document.getElementById(texts ?? '')?.textContent).toBe('All that is yours');
  });
  fireEvent.click(goOn);
  expect(screen.queryByText('Profile')).toBeNull();
  expect(sentActions()).toEqual(['step_1', 'step_1', 'step_2']);
  // The record is written asynchronously. The third mount below needs it, so the test can't go on
  // before.
  await waitFor(async () =>
    expect(await record()).toEqual({
      ...fresh,
      isViewed: true,
      isViewedDate: expect.stringMatching(/^\d{4}-.+Z$/),
    }),
  );
  second.unmount();

  // The spy still passes the call on. Its result is awaited because a check made before the record
  // is read would find no tour in any case.
  const read = jest.spyOn(phoneStorage, 'getItem');
  tour();
  await read.mock.results[0]?.value;
  expect(screen.queryByText('Welcome')).toBeNull();
});

it('can be skipped for good', async () => {
  tour();
  fireEvent.click(await screen.findByText('later'));
  expect(screen.queryByText('Welcome')).toBeNull();
  expect(sentActions()).toEqual(['step_1', 'skip_1']);
  await waitFor(async () =>
    expect(await record()).toEqual({ ...fresh, isSkiped: true, isSkipedDate: expect.stringMatching(/Z$/) }),
  );
});

// The first tour finds a record that can't be parsed; the second finds none and fails to write
// one.
it('stays hidden when its record cannot be read or written', async () => {
  await phoneStorage.setItem(KEY, 'no JSON');
  const first = tour();
  await phoneStorage.getItem(KEY);
  first.unmount();
  await phoneStorage.removeItem(KEY);
  // Must come after the `setItem` above, which would otherwise use up the single rejection.
  jest.spyOn(phoneStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  tour();
  // Nothing appears that could be awaited, so the test gives the tour 20 ms to show up wrongly.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(screen.queryByText('Welcome')).toBeNull();
});
