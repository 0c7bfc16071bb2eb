import { nativeLog } from '@/platform/nativeLog';
import { expireSignIn, signInAs } from '@/testing/signInAs';
import { analyticsForAsker } from './analytics';
import { AnalyticsEventsEnum } from './events';

test('an event after an answer names the user who asked, whoever is signed in by then', async () => {
  const log = jest.spyOn(nativeLog, 'log').mockImplementation(() => {});
  const asVisitor = analyticsForAsker();
  await signInAs({ id: 'ana' });
  const asAna = analyticsForAsker();
  await signInAs({ id: 'ion' });
  for (const report of [asVisitor, asAna]) report(AnalyticsEventsEnum.SUBSCRIBE, { subscription_id: 7 });
  await expireSignIn();

  const users = log.mock.calls.map(([line]) => JSON.parse(line.split('params: ')[1] ?? '').custom_user_id);
  expect(users).toEqual([null, 'ana']);
});
