let speaker: HTMLElement | undefined;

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
}
