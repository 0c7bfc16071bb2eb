import { ownVar } from './kept';

/** The warning before an outside link of a chat message opens. */
export const setSuspectUrlModalState = ownVar({ visibility: false, url: '', domain: '' });
