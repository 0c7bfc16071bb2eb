/** Only for browsers. */
export const setPageLanguage = (_language: string) => {};
