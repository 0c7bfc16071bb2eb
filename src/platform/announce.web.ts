/** Milliseconds in which a screen reader has taken the text; later it would come upon it as a part of the page. */
const TIME_TO_READ = 1000;

let speaker: HTMLElement | undefined;
let silence: ReturnType<typeof setTimeout>;

function createSpeaker() {
  const element = document.createElement('div');
  element.role = 'status';
  element.style.cssText = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  document.body.append(element);
  return element;
}

/** Browsers read out only what changes in the page. */
export function announce(text: string) {
  speaker ??= createSpeaker();
  speaker.textContent = text;
  clearTimeout(silence);
  silence = setTimeout(() => speaker?.replaceChildren(), TIME_TO_READ);
}

/** Browsers read out texts of these roles by themselves. */
export const useTold = (_words: string) => {};
