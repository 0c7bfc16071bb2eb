/** Screen readers choose their voice by it, and browsers whether to offer a translation. */
export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language;
};
