// Both are global: use them with `replace` only, since `test` would continue where the last match ended.

/** Markup to remove from a server's text. */
export const removeHtmlRegEx = /<[^>]+>|&#34;/gi;

/** A quotation mark in a server's text. */
export const removeQuotesCode = /&#34;/gi;
