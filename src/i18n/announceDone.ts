import { announce } from '@/platform/announce';
import { i18n } from './i18n';

/** For screen readers: says that an action has worked, where the screen shows it only by what has changed. */
export const announceDone = (
  outcome:
    | 'deleted'
    | 'hidden'
    | 'shown'
    | 'signed_in'
    | 'subscription_create_search_query'
    | 'subscription_remove_search_query',
) => announce(i18n.t(outcome));
