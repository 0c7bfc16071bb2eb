/**
 * In the browser the app shows pages in a frame, which it can neither look into nor give cookies or scripts. The page
 * tells its address and status, and does with the answer what a phone's web view would have done before the page's content.
 */
export const frameScript = `
  const show = () => {
    const cookie = document.cookie;
    const language = /\\blang(?:uage)?=(ro|ru)/.exec(cookie);
    if (language) document.documentElement.lang = language[1];
    if (cookie) document.getElementById('cookie').textContent = cookie;
  };
  addEventListener('message', ({ source, data }) => {
    if (source !== parent || parent === window) return;
    if (data.cookie) document.cookie = data.cookie;
    if (data.script) (0, eval)(data.script);
    show();
  });
  // a phone's back button knows nothing of the pages that were read in a web view
  addEventListener('click', (event) => {
    const link = event.target.closest('a');
    if (!link || parent === window) return;
    event.preventDefault();
    location.replace(link.href);
  });
  addEventListener('DOMContentLoaded', () => {
    show();
    const [{ responseStatus }] = performance.getEntriesByType('navigation');
    if (parent !== window) parent.postMessage({ openedPage: location.href, status: responseStatus }, '*');
  });
`;
