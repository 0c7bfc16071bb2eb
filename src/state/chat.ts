import { makeVar } from '@apollo/client';

/** The warning before an outside link of a chat message opens. */
export const setSuspectUrlModalState = makeVar({ visibility: false, url: '', domain: '' });
