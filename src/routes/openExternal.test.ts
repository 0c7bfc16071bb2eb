import { openUrl } from '@/platform/links';
import { openExternal } from './openExternal';

jest.mock('@/platform/links');

test.each([
  ['https://other.example/?a=1', 'https://other.example/?a=1'],
  [' other.example/a ', 'https://other.example/a'],
  ['//other.example:8080/a', 'https://other.example:8080/a'],
  ['other.example:8080', 'https://other.example:8080'],
  ['tel:+37369555444', 'tel:+37369555444'],
  ['MAILTO:help@tavlo.example', 'MAILTO:help@tavlo.example'],
  ['market://details?id=tavlo', 'market://details?id=tavlo'],
  ['viber://pa/info?uri=tavlo', 'viber://pa/info?uri=tavlo'],
  ['javascript:alert(1)', undefined],
  ['intent://scan/#Intent;end', undefined],
  ['file:///data/tavlo', undefined],
  ['', undefined],
])('%s opens %s', async (address, opened) => {
  jest.mocked(openUrl).mockReset();
  await openExternal(address);
  expect(jest.mocked(openUrl).mock.calls).toEqual(opened ? [[opened]] : []);
});
