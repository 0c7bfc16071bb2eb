import { sendWaitingAnew } from '@/api/client/waitingQueries';

/** An answer that left before a change would show the reviews as they were. */
export const askReviewsAnew = () => sendWaitingAnew(({ operationName }) => operationName === 'ReviewsList');
