/** Told when the page is hidden, which is the last it hears before it is closed. */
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
