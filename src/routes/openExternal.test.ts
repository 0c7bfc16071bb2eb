/*
 * Calls `openExternal` with the modules that would leave the app or navigate mocked, and checks
 * which of them gets which address. The table covers completing and refusing addresses; the last
 * test covers the site's own pages.
 */
import * as links from '@/platform/links';
import { openExternal } from './openExternal';
import { openRoute } from './openRoute';

jest.mock('@/platform/links');
jest.mock('./openRoute');

const { openUrl } = links;

test.each([
  ['https://other.example/?a=1', 'https://other.example/?a=1'],
  [' other.example/a ', 'https://other.example/a'],
  ['//other.example:8080/a', 'https://other.example:8080/a'],
  ['other.example:8080', 'https://other.example:8080'],
  ['tel:+37369555444', 'tel:+37369555444'],
  ['MAILTO:help@tavlo.example', 'MAILTO:help@tavlo.example'],
  ['market://details?id=tavlo', 'market://details?id=tavlo'],
  ['itms-appss://apps.example/app/id1', 'itms-appss://apps.example/app/id1'],
  ['viber://pa/info?uri=tavlo', 'viber://pa/info?uri=tavlo'],
  ['javascript:alert(1)', undefined],
  ['intent://scan/#Intent;end', undefined],
  ['file:///data/tavlo', undefined],
  ['', undefined],
])('%s opens %s', async (address, opened) => {
  // Calls would otherwise add up from row to row.
  jest.mocked(openUrl).mockReset();
  await openExternal(address);
  // An empty list proves that a refused address opens nothing.
  expect(jest.mocked(openUrl).mock.calls).toEqual(opened ? [[opened]] : []);
});

test('a page of the site opens in a web view if the system would send its link back to the app', async () => {
  jest.replaceProperty(links, 'returnsOwnLinks', true);
  jest.mocked(openUrl).mockReset();
  for (const address of [
    'https://tavlo.example/ro/siguranta',
    'm.tavlo.example',
    'https://tavlo.example.other.example/',
  ])
    await openExternal(address);
  expect(jest.mocked(openRoute).mock.calls.map(([, params]) => params)).toEqual([
    { url: 'https://tavlo.example/ro/siguranta', title: 'Tavlo' },
    { url: 'https://m.tavlo.example', title: 'Tavlo' },
  ]);
  // The third address only begins with the site's host, so it alone goes to the system.
  expect(openUrl).toHaveBeenCalledTimes(1);
});
