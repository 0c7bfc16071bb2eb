/** @jest-environment node */
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createStore } from '../store/store.ts';
import { startServer } from './server.ts';

const store = createStore();
const [advertId] = Object.keys(store.state.adverts) as [string];
let server: Server;
let origin = '';

const call = (path: string, method: string, body?: object) =>
  fetch(`${origin}${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });

/**
 * Each view that the server acts on adds one entry to the advert's views in the store, so the
 * tests can tell whether a request took effect even when no answer came.
 */
const viewAdvert = () =>
  call('/gateway/graphql/', 'POST', { query: `mutation { upsertView(input: { adId: "${advertId}" }) }` });

beforeAll(async () => {
  // Port 0 lets the system pick a free port, so the real address is known only after the server
  // has started.
  server = await startServer(store, 0);
  origin = `http://localhost:${(server.address() as AddressInfo).port}`;
});
afterAll(() => server.close());

test.each([
  ['drop', { drop: true }, { actsOn: 0, waits: false }],
  ['lose', { lose: true }, { actsOn: 1, waits: false }],
  ['hang', { hang: true }, { actsOn: 0, waits: true }],
])('a request without an answer: %s', async (_name, fault, { actsOn, waits }) => {
  // An advert without views has no list yet, which counts as 0.
  const views = () => store.state.views[advertId]?.length ?? 0;
  const before = views();
  await call('/_control/faults', 'POST', { path: '/gateway', ...fault });

  const outcome = viewAdvert().then(
    () => 'answered',
    () => 'broken',
  );
  // Only a request that is still open after 300 ms counts as waiting; a broken connection settles
  // the outcome sooner.
  const early = await Promise.race([outcome, new Promise((resolve) => setTimeout(resolve, 300, 'waiting'))]);
  expect(early).toBe(waits ? 'waiting' : 'broken');
  // This has to come before the outcome is awaited: a hanging request stays open until the faults
  // are cleared, and then it breaks.
  await call('/_control/faults', 'DELETE');
  expect(await outcome).toBe('broken');
  expect(views()).toBe(before + actsOn);

  expect((await viewAdvert()).status).toBe(200);
  // For "lose" the total is before + 2, one view from the lost request and one from this one. For
  // the others it is before + 1.
  expect(views()).toBe(before + actsOn + 1);
});

test.each([
  ['an error', { errors: [{ message: 'Internal server error' }] }, 200],
  ['a status', { status: 504 }, 504],
])('a service can act before it answers %s', async (_name, fault, status) => {
  const views = () => store.state.views[advertId]?.length ?? 0;
  const before = views();
  await call('/_control/faults', 'POST', { path: '/gateway', ...fault });
  // The two faults are used in the order they were added: the first view fails without being
  // stored, the second fails although it is stored.
  await call('/_control/faults', 'POST', { path: '/gateway', ...fault, acts: true });

  expect((await viewAdvert()).status).toBe(status);
  expect(views()).toBe(before);
  expect((await viewAdvert()).status).toBe(status);
  expect(views()).toBe(before + 1);
});
