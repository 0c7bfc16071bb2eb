/** Why the account can't be deleted yet. Undefined if it can. */
export function refusalOfDeletion(cash: number, isSuspicious: boolean) {
  if (isSuspicious)
    return cash ? 'account_deletion_error_cash_and_suspicious' : 'account_deletion_error_suspicious';
  return cash ? 'account_deletion_error_cash' : undefined;
}
