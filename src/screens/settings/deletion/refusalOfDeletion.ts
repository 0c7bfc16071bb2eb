/** Why somebody can't ask for the deletion of their account yet, if anything stands against it. */
export function refusalOfDeletion(cash: number, isSuspicious: boolean) {
  if (isSuspicious)
    return cash ? 'account_deletion_error_cash_and_suspicious' : 'account_deletion_error_suspicious';
  return cash ? 'account_deletion_error_cash' : undefined;
}
