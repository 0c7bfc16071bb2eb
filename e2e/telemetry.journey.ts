import { expect, test } from './fixtures.ts';

const logLine = (eventName: string, params: object) =>
  `-- ANALYTICS -- eventName: ${eventName} , params: ${JSON.stringify(params, null, 1)}`;

test('analytics and the log of the phone get the properties of the user', async ({
  sandbox,
  phone,
  signIn,
}) => {
  const received = async (path: string) =>
    (await sandbox.log()).filter((entry) => entry.path === path).map(({ body }) => body);

  await phone.start();
  await phone.open('profile');
  await phone.arrivesAt('profile');
  await signIn('motors');
  await expect.poll(() => received('/attribution/events')).not.toHaveLength(0);
  await sandbox.quiet();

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
  expect([first.properties, second.properties, ...further]).toEqual([guest, dealer]);

  const lines = (await received('/native-log/lines')).map(({ text }) => text);
  const expected = [
    logLine('sign_in', { type: 'password', custom_user_id: user_id }),
    logLine('set_user_properties', { ...dealer, delivery_user: false, marketplace_user: true }),
  ];
  expect(lines.filter((line) => expected.includes(line)).sort()).toEqual(expected.sort());
});
