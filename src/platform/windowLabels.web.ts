const CONTROLS =
  'a, button, input, textarea, [role="button"], [role="link"], [role="radio"], [role="checkbox"], [role="option"]';

let count = 0;
const idOf = (element: HTMLElement) => {
  if (!element.id) {
    count += 1;
    element.id = `window-text-${count}`;
  }
  return element.id;
};

/** Not the glyphs of icons. */
const hasWords = ({ textContent }: HTMLElement) => /[\p{L}\d]/u.test(textContent ?? '');

const idsIn = (window: HTMLElement, attribute: string) => window.getAttribute(attribute)?.split(' ') ?? [];

/**
 * Whether the texts that name or describe the window are missing: a question may be replaced by its result, and a tour's
 * texts mount after their window.
 */
export const areLabelsMissing = (window: HTMLElement) => {
  const texts = [...idsIn(window, 'aria-labelledby'), ...idsIn(window, 'aria-describedby')];
  return !texts.length || texts.some((id) => !document.getElementById(id));
};

/** A window is called by its first text, and read out with the others, as phones do: not with what can be pressed. */
export function labelWindow(window: HTMLElement) {
  const texts = Array.from(window.querySelectorAll<HTMLElement>('[dir="auto"], p')).filter(
    (text) => !text.closest(CONTROLS) && hasWords(text),
  );
  if (!window.ariaLabel) window.setAttribute('aria-labelledby', texts.splice(0, 1).map(idOf).join());
  const others = texts.filter(({ textContent }) => textContent !== window.ariaLabel);
  if (others.length) window.setAttribute('aria-describedby', others.map(idOf).join(' '));
  else window.removeAttribute('aria-describedby');
}
