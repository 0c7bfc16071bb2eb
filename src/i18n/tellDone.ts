import { announce } from '@/platform/announce';
import { i18n } from './i18n';

/** What has gone or changed can be seen; whoever hears the app is told that it worked. */
export const tellDone = (
  outcome:
    | 'deleted'
    | 'hidden'
    | 'shown'
    | 'signed_in'
    | 'subscription_create_search_query'
    | 'subscription_remove_search_query',
) => announce(i18n.t(outcome));
