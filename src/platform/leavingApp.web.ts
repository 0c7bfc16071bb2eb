/** Calls the listener when the page is hidden. It may be closed afterwards without another event. */
export function onLeavingApp(listener: () => void) {
  const tell = () => {
    if (document.hidden) listener();
  };
  document.addEventListener('visibilitychange', tell);
  addEventListener('pagehide', listener);
  return () => {
    document.removeEventListener('visibilitychange', tell);
    removeEventListener('pagehide', listener);
  };
}
