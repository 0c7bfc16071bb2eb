/** The page's colour scheme does it: see `styleNavigationBar`. */
export const setSystemTheme = (_theme: string) => {};
