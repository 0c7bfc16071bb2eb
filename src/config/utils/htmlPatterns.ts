// Both are global: use them with `replace`, since `test` would remember where it stopped.

/** Markup to drop from a server's text. */
export const removeHtmlRegEx = /<[^>]+>|&#34;/gi;

/** A quotation mark as the server writes it. */
export const removeQuotesCode = /&#34;/gi;
