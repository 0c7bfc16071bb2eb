export const hasOpenWindow = () => !!document.querySelector('[role="dialog"], dialog[open]');

/**
 * The browser's back button plays the phone's: it closes an open window, else it goes back in the app, and leaves
 * the page only from the first screen. `goBack` answers whether there was anywhere to go.
 */
export function onBrowserBack(goBack: () => boolean) {
  // an entry of the app's own on top, so that there is one to go back from
  const keepEntry = () => history.pushState(null, '');

  const onPop = () => {
    if (hasOpenWindow()) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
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
