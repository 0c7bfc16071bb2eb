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

/** Icons are texts too, but without letters. */
const hasWords = ({ textContent }: HTMLElement) => /[\p{L}\d]/u.test(textContent ?? '');

const idsIn = (window: HTMLElement, attribute: string) => window.getAttribute(attribute)?.split(' ') ?? [];

/**
 * Whether the texts that label the window aren't in the page: a question may have been replaced by its result, and the
 * texts of an onboarding step mount after their window.
 */
export const areLabelsMissing = (window: HTMLElement) => {
  const texts = [...idsIn(window, 'aria-labelledby'), ...idsIn(window, 'aria-describedby')];
  return !texts.length || texts.some((id) => !document.getElementById(id));
};

/** As on phones, the first text names the window, and the others describe it, apart from the texts of controls. */
export function labelWindow(window: HTMLElement) {
  const texts = Array.from(window.querySelectorAll<HTMLElement>('[dir="auto"], p')).filter(
    (text) => !text.closest(CONTROLS) && hasWords(text),
  );
  if (!window.ariaLabel) window.setAttribute('aria-labelledby', texts.splice(0, 1).map(idOf).join());
  const others = texts.filter(({ textContent }) => textContent !== window.ariaLabel);
  if (others.length) window.setAttribute('aria-describedby', others.map(idOf).join(' '));
  else window.removeAttribute('aria-describedby');
}
