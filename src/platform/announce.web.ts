/** Milliseconds after which the text is removed. If it stayed, screen readers would find it in the page. */
const TIME_TO_READ = 1000;

/** Milliseconds until screen readers know a new live region. They would miss a text that it gets before. */
const TIME_TO_REGISTER = 100;

let liveRegion: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout>;

function createLiveRegion() {
  const element = document.createElement('div');
  element.role = 'status';
  element.style.cssText = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  document.body.append(element);
  return element;
}

/** Browsers announce only changes of the page. */
export function announce(text: string) {
  const say = () => {
    liveRegion!.textContent = text;
    timer = setTimeout(() => liveRegion!.replaceChildren(), TIME_TO_READ);
  };
  clearTimeout(timer);
  if (liveRegion) return say();
  liveRegion = createLiveRegion();
  timer = setTimeout(say, TIME_TO_REGISTER);
}

/** The title of a failure names a screen that has no other heading. */
export const failureTitleRole = 'heading';

/** Browsers announce texts with these roles by themselves. */
export const useAnnouncement = (_words: string) => {};
