/*
 * Pins down how report ids turn into file names and address parts, including ids with path or
 * query characters.
 */
import { settings } from '@/platform/settings';
import { reportAddress, reportFileName } from './reportFile';

// Slashes become underscores while dots stay, and a name already containing "pdf" gets no second
// extension.
test.each([
  ['report-t12', 'report-t12.pdf'],
  ['12.pdf', '12.pdf'],
  ['../../settings', '.._.._settings.pdf'],
])('the report "%s" is saved as %s', (reportId, fileName) => {
  expect(reportFileName(reportId)).toBe(fileName);
});

it('encodes unusual ids in the address', () => {
  expect(reportAddress({ adId: '90100179', reportId: 'a/b?c', token: 't+1' })).toBe(
    `${settings.SITE_URL}/api/v3/user/ads/90100179/cadastr_download/a%2Fb%3Fc?token=t%2B1`,
  );
});
