import { deepEqual } from 'node:assert/strict';
import { journey } from './journey.ts';
import { onPhone, signIn, waitForRoute } from './phone.ts';

export default [
  journey('analytics and the phone’s log learn who uses the app', async ({ page, sandbox, open }) => {
    const received = async (path: string, count: number) => {
      for (;;) {
        const bodies = (await sandbox.log()).filter((entry) => entry.path === path).map(({ body }) => body);
        if (bodies.length >= count) return bodies;
        await page.waitForTimeout(20);
      }
    };

    await open();
    await signIn(page, 'motors');
    await sandbox.clearLog();
    await onPhone(page, 'open', 'profile');
    await waitForRoute(page, 'profile');

    const [{ instanceId, properties }] = await received('/analytics/user-properties', 1);
    const { user_id } = properties;
    const shared = {
      user_pseudo_id: instanceId,
      platform: 'android',
      business_type: 'premium',
      language: 'ro',
    };
    deepEqual(properties, { user_id, delivery_user: 'false', marketplace_user: 'true', ...shared });

    const lines = (await received('/native-log/lines', 2)).map(({ text }) => text);
    const line = (name: string, params: object) =>
      `-- ANALYTICS -- eventName: ${name} , params: ${JSON.stringify(params, null, 1)}`;
    deepEqual(lines.sort(), [
      line('page_viewed', { custom_user_id: user_id, location: 'cabinet' }),
      line('set_user_properties', { user_id, delivery_user: false, marketplace_user: true, ...shared }),
    ]);
  }),
];
