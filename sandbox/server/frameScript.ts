/**
 * In the browser the app shows web pages in a frame. It can't read a frame's address or give it cookies and scripts, as it
 * can with a phone's web view. So the page tells the app its address and status, and then applies the cookie and the
 * script that the app sends back.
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
  // replaces the page instead of adding to the browser's history: the app goes back through the pages itself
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
