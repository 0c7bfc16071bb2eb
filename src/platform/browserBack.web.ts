/** The topmost window comes last. Windows of covered screens don't count. */
export const openWindows = () =>
  Array.from(document.querySelectorAll('[role="dialog"], dialog[open]')).filter(
    (window) => window.checkVisibility?.() ?? true,
  );

/**
 * Makes the browser's back button work like a phone's: it closes an open window, else goes back in the app, and leaves
 * the page only from the first screen. `goBack` returns whether there was a screen to go back to.
 */
export function onBrowserBack(goBack: () => boolean) {
  // an extra history entry, so that going back doesn't leave the page
  const keepEntry = () => history.pushState(null, '');

  const onPop = () => {
    if (openWindows().length) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    else if (!goBack()) {
      removeEventListener('popstate', onPop);
      history.back();
      return;
    }
    keepEntry();
  };
  keepEntry();
  addEventListener('popstate', onPop);
  return () => removeEventListener('popstate', onPop);
}
