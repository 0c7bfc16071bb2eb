/** Screen readers choose their voice by it, and browsers whether to offer a translation. */
export const setPageLanguage = (language: string) => {
  // texts are also read where there is no page, as in tests of the services
  if (typeof document !== 'undefined') document.documentElement.lang = language;
};
