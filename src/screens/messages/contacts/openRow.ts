import type { RefObject } from 'react';

/** The one row of the list that is swiped open, or the last one that was. */
export type OpenRow = { close: () => void };

export type OpenRowRef = RefObject<OpenRow>;
