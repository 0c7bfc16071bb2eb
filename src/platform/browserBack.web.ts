/** The one in front comes last. What lies on a covered screen isn't open now. */
export const openWindows = () =>
  Array.from(document.querySelectorAll('[role="dialog"], dialog[open]')).filter(
    (window) => window.checkVisibility?.() ?? true,
  );

/**
 * The browser's back button plays the phone's: it closes an open window, else it goes back in the app, and leaves
 * the page only from the first screen. `goBack` answers whether there was anywhere to go.
 */
export function onBrowserBack(goBack: () => boolean) {
  // an entry of the app's own on top, so that there is one to go back from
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
