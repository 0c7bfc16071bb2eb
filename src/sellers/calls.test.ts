/*
 * Checks how phone numbers are written and that a call needs the permission first. Only the
 * permission and the final link opening are mocked, so the code between them really runs.
 */
import { requestCallPermission } from '@/platform/callPermission';
import { openUrl } from '@/platform/links';
import { callPhone, formatPhone } from './calls';

jest.mock('@/platform/callPermission');
jest.mock('@/platform/links');

test.each([
  ['69123401', '373', '+373 691 23 401'],
  ['722123439', '40', '+40 722 12 3439'],
])('%s of +%s', (nationalNumber, countryCode, text) => {
  expect(formatPhone(nationalNumber, countryCode)).toBe(text);
});

test('calls only with the permission, and takes a phone that cannot call in silence', async () => {
  // Refuses the first call and grants the later ones; `openUrl` rejects, yet the second
  // `callPhone` must still resolve.
  jest.mocked(requestCallPermission).mockResolvedValueOnce(false).mockResolvedValue(true);
  jest.mocked(openUrl).mockRejectedValue(new Error('No dialler'));
  await callPhone('37369123401');
  expect(openUrl).not.toHaveBeenCalled();
  await callPhone('37369123401');
  expect(openUrl).toHaveBeenCalledWith('tel:+37369123401');
});
