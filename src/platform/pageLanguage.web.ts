/** Screen readers choose their voice by it, and browsers decide whether to offer a translation. */
export const setPageLanguage = (language: string) => {
  // tests of the services run without a document
  if (typeof document !== 'undefined') document.documentElement.lang = language;
};
