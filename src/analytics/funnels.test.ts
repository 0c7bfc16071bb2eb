/*
 * Tests how events get their user, how a paid-service funnel joins an end to its start, and how
 * the form's steps hand parameters on. The analytics modules themselves aren't mocked: events are
 * read back from the lines they write to the native log, which a mock collects. `sent` empties
 * that collection, so each check sees just the events since the previous one.
 */
import * as sessions from '@/platform/account/session';
import { addAnalyticsEvent } from './analytics';
import { AnalyticsEventsEnum } from './events';
import {
  analyticsPersistData,
  finishAnalyticsEventForAdServices,
  startAnalyticsEventForAdServices,
} from './funnels';
import { analyticsLogEvent } from './steps';

/**
 * Jest moves `jest.mock` above the imports, and lets its factory refer to this variable because
 * the name begins with `mock`.
 */
const mockLines: string[] = [];
jest.mock('@/platform/nativeLog', () => ({ nativeLog: { log: (text: string) => mockLines.push(text) } }));
jest.mock('@/platform/post', () => ({ post: jest.fn() }));

const sent = () =>
  mockLines.splice(0).map((line) => {
    // The JSON is indented over several lines, so the dot needs the `s` flag to match line breaks.
    const [, name, params] = /^-- ANALYTICS -- eventName: (\w+) , params: (.*)$/s.exec(line) ?? [];
    return { name, ...JSON.parse(params ?? '') };
  });

const { BOOST_PACK, ADD_LABEL } = AnalyticsEventsEnum;

it.each([
  [AnalyticsEventsEnum.STORIES, { custom_user_id: null }, { custom_user_id: '7' }],
  [AnalyticsEventsEnum.SHOW_MORE, { custom_user_id: '' }, { custom_user_id: '7' }],
  [AnalyticsEventsEnum.SIGN_IN, {}, { custom_user_id: '7' }],
  [AnalyticsEventsEnum.CADASTRAL_REPORT, {}, {}],
])('%s names the user', (name, signedOut, signedIn) => {
  const session = jest.spyOn(sessions, 'currentSession');
  addAnalyticsEvent(name);
  // The session is replaced only now, so the first event is a visitor's and the second is from
  // user 7.
  session.mockReturnValue({ currentUser: { id: '7' } } as never);
  addAnalyticsEvent(name);
  session.mockRestore();
  expect(sent()).toEqual([
    { name, ...signedOut },
    { name, ...signedIn },
  ]);
});

describe('paid-service funnels', () => {
  it("report an advert's end with the parameters of its start", () => {
    const ads = [
      { ad_id: '1', location: 'ad_edit' },
      { ad_id: '2', location: 'cabinet' },
    ];
    startAnalyticsEventForAdServices(BOOST_PACK, ads);
    const [first, second] = sent();
    expect([first.type, first.action, second.event_uuid]).toEqual(['multiaction', 'start', first.event_uuid]);

    // another funnel's end neither sends nor closes anything
    finishAnalyticsEventForAdServices(ADD_LABEL, [{ ad_id: '2' }]);
    // `true` keeps the funnel open for the next call; that one closes it, so the third sends
    // nothing. Advert 9 had no start, so its event has no `event_uuid`.
    finishAnalyticsEventForAdServices(BOOST_PACK, [{ ad_id: '2', publish_qty: 5 }], true);
    finishAnalyticsEventForAdServices(BOOST_PACK, [{ ad_id: '9', action: 'cancel' }]);
    finishAnalyticsEventForAdServices(BOOST_PACK, [{ ad_id: '2' }]);
    expect(sent()).toEqual([
      { ...second, type: 'single', action: 'success', publish_qty: 5 },
      { name: BOOST_PACK, type: 'single', action: 'cancel', ad_id: '9', custom_user_id: null },
    ]);
  });

  it('remember a start that is not sent', () => {
    // The empty action of the start gives way to 'success' at the end.
    startAnalyticsEventForAdServices(ADD_LABEL, [{ ad_id: '1', location: 'ads', action: '' }], true);
    expect(sent()).toEqual([]);
    finishAnalyticsEventForAdServices(ADD_LABEL, [{ ad_id: '1' }]);
    expect(sent()).toMatchObject([{ action: 'success', location: 'ads', event_uuid: expect.any(String) }]);
  });
});

it('passes location and category on from one step of the form to the next', () => {
  const shared = { with_subcategory: 0 };
  // The category step must replace this leftover, not merge with it.
  analyticsPersistData({ query: 'from another flow' });
  analyticsLogEvent.createAdCategory({ ...shared, location: 'cabinet', categoryId: '' });
  analyticsLogEvent.createAdSubcategory({ ...shared, subcategoryId: '12' });

  const [category, subcategory] = sent();
  // The category is 0 because `Number('')` is 0.
  expect(category).toMatchObject({ name: 'ad_publish', action: 'category', category: 0, pattern: null });
  expect(category).not.toHaveProperty('query');
  expect(subcategory).toEqual({ ...category, action: 'subcategory', subcategory: 12 });
});
