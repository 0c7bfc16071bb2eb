/** A browser has scroll bars, fields and dialogs of its own to fit the theme. */
export const styleNavigationBar = (isDark: boolean) => {
  document.documentElement.style.colorScheme = isDark ? 'dark' : 'light';
};
