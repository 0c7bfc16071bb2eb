/** Milliseconds in which a screen reader has taken the text; later it would come upon it as a part of the page. */
const TIME_TO_READ = 1000;

/** Until the screen reader knows the speaker, whose first text it would miss. */
const TIME_TO_MEET = 100;

let speaker: HTMLElement | undefined;
let next: ReturnType<typeof setTimeout>;

function createSpeaker() {
  const element = document.createElement('div');
  element.role = 'status';
  element.style.cssText = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  document.body.append(element);
  return element;
}

/** Browsers read out only what changes in the page. */
export function announce(text: string) {
  const say = () => {
    speaker!.textContent = text;
    next = setTimeout(() => speaker!.replaceChildren(), TIME_TO_READ);
  };
  clearTimeout(next);
  if (speaker) return say();
  speaker = createSpeaker();
  next = setTimeout(say, TIME_TO_MEET);
}

/** Of a failure's title: a screen that shows no other heading is called by it. */
export const failureTitleRole = 'heading';

/** Browsers read out texts of these roles by themselves. */
export const useAnnouncement = (_words: string) => {};
