/** A phone has no page to tell. */
export const setPageLanguage = (_language: string) => {};
