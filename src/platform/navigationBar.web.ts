/** Applies the theme to the browser's scroll bars, fields and dialogs. */
export const styleNavigationBar = (isDark: boolean) => {
  document.documentElement.style.colorScheme = isDark ? 'dark' : 'light';
};
