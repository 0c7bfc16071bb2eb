/*
 * Checks the reason for each mix of cash and suspicion. A debt of 3 blocks the deletion just as
 * half a leu does.
 */
import { refusalOfDeletion } from './refusalOfDeletion';

test.each([
  [0, false, undefined],
  [0.5, false, 'account_deletion_error_cash'],
  [-3, false, 'account_deletion_error_cash'],
  [0, true, 'account_deletion_error_suspicious'],
  [12, true, 'account_deletion_error_cash_and_suspicious'],
])('%d lei, suspicious %s: %s', (cash, isSuspicious, text) => {
  expect(refusalOfDeletion(cash, isSuspicious)).toBe(text);
});
