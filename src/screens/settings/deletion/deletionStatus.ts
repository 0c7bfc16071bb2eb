import { GET_USER_ACCOUNT_DELETION_STATUS } from '@/api/rest/accountRequests';
import { HostsName } from '@/config/backends';

/** The query for a pending request to delete this account. */
export const deletionStatusOf = (accountId = '') => ({
  query: GET_USER_ACCOUNT_DELETION_STATUS,
  variables: { input: { accountId, initialRequestDate: null } },
  context: { host: HostsName.zidaveZa },
});
