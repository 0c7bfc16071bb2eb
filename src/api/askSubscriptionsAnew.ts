import { sendWaitingAnew } from './client/waitingQueries';

const QUESTIONS = ['SubscriptionExists', 'GetSearchSubscriptions', 'GetUserSubscriptions'];

/** After a change of a saved search or a followed seller: an answer that left before would bring back how it was. */
export const askSubscriptionsAnew = () =>
  sendWaitingAnew(({ operationName }) => QUESTIONS.includes(operationName));
