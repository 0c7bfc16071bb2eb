/** A browser's screen reader goes by the order in the document, and a list drawn from its bottom up has it the wrong way round. */
export const readingOrder = (rowIds: string[]) => ({ 'aria-owns': rowIds.join(' ') });
