import { GET_USER_ACCOUNT_DELETION_STATUS } from '@/api/rest/accountRequests';
import { HostsName } from '@/config/backends';

/** Asks the account service whether somebody's account is to be deleted already. */
export const deletionStatusOf = (accountId = '') => ({
  query: GET_USER_ACCOUNT_DELETION_STATUS,
  variables: { input: { accountId, initialRequestDate: null } },
  context: { host: HostsName.zidaveZa },
});
