/*
 * Checks that a reporter keeps the user who was signed in when it was made.
 */
import { nativeLog } from '@/platform/nativeLog';
import { expireSignIn, signInAs } from '@/testing/signInAs';
import { analyticsForCurrentUser } from './analytics';
import { AnalyticsEventsEnum } from './events';

test('an event after an answer names the user who sent the request, also if another one has signed in', async () => {
  const log = jest.spyOn(nativeLog, 'log').mockImplementation(() => {});
  const asVisitor = analyticsForCurrentUser();
  await signInAs({ id: 'ana' });
  const asAna = analyticsForCurrentUser();
  await signInAs({ id: 'ion' });
  // Both reporters run only now, when 'ion' is signed in, yet neither event may name him.
  for (const report of [asVisitor, asAna]) report(AnalyticsEventsEnum.SUBSCRIBE, { subscription_id: 7 });
  await expireSignIn();

  // The log line carries the parameters as JSON after 'params: '.
  const users = log.mock.calls.map(([line]) => JSON.parse(line.split('params: ')[1] ?? '').custom_user_id);
  expect(users).toEqual([null, 'ana']);
});
