import { sessionVar } from './scopedVars';

/** The warning before an outside link of a chat message opens. */
export const setSuspectUrlModalState = sessionVar({ visibility: false, url: '', domain: '' });
