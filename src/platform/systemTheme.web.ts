/** Nothing to do: `styleNavigationBar` sets the page's colour scheme. */
export const setSystemTheme = (_theme: string) => {};
