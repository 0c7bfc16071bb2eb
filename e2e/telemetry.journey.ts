import { deepEqual } from 'node:assert/strict';
import { journey } from './journey.ts';
import { onPhone, signIn, waitForRoute } from './phone.ts';

const logLine = (eventName: string, params: object) =>
  `-- ANALYTICS -- eventName: ${eventName} , params: ${JSON.stringify(params, null, 1)}`;

export default [
  journey('analytics and the phone’s log learn who uses the app', async ({ page, sandbox, open }) => {
    const received = async (path: string) =>
      (await sandbox.log()).filter((entry) => entry.path === path).map(({ body }) => body);

    await open();
    await onPhone(page, 'open', 'profile');
    await waitForRoute(page, 'profile');
    await signIn(page, 'motors');
    while ((await received('/attribution/events')).length < 1) await page.waitForTimeout(20);

    const [first, second, ...further] = await received('/analytics/user-properties');
    const guest = {
      user_id: null,
      delivery_user: 'false',
      marketplace_user: 'false',
      user_pseudo_id: first.instanceId,
      platform: 'android',
      business_type: 'free',
      language: 'ro',
    };
    const { user_id } = second.properties;
    const dealer = { ...guest, user_id, marketplace_user: 'true', business_type: 'premium' };
    deepEqual([first.properties, second.properties, further], [guest, dealer, []]);

    const lines = (await received('/native-log/lines')).map(({ text }) => text);
    const expected = [
      logLine('sign_in', { type: 'password', custom_user_id: user_id }),
      logLine('set_user_properties', { ...dealer, delivery_user: false, marketplace_user: true }),
    ];
    deepEqual(lines.filter((line) => expected.includes(line)).sort(), expected.sort());
  }),
];
