const takesText = (target: EventTarget | null) =>
  target instanceof HTMLTextAreaElement ||
  (target instanceof HTMLInputElement && !['checkbox', 'radio', 'file', 'range'].includes(target.type));

/** Browsers don't report an on-screen keyboard: it is open while a text field has the focus. */
export const onKeyboardToggle = (listener: (isVisible: boolean, top: number) => void, _early = false) => {
  const onFocus = (event: FocusEvent) => takesText(event.target) && listener(true, innerHeight);
  const onBlur = (event: FocusEvent) =>
    takesText(event.target) && !takesText(event.relatedTarget) && listener(false, innerHeight);
  document.addEventListener('focusin', onFocus);
  document.addEventListener('focusout', onBlur);
  return () => {
    document.removeEventListener('focusin', onFocus);
    document.removeEventListener('focusout', onBlur);
  };
};

/** In browsers the page ends above the keyboard. */
export const keyboardHeight = () => 0;

/** Does nothing, so that the field keeps the focus. Without it the Tab key would start at the top of the page. */
export const closeKeyboard = () => {};

/** A press and a closed window move the focus too, but without `:focus-visible`. */
export const isKeyboardFocus = (event: object) =>
  ((event as FocusEvent).target as Element).matches(':focus-visible');

/** Otherwise a pressed button takes the focus from the field. */
export const keepKeyboardOpen = { onMouseDown: (event: MouseEvent) => event.preventDefault() };

/** The user can go on typing. */
export const keepFocusOnEnter = { blurOnSubmit: false };

export const clickOn =
  (...keys: string[]) =>
  (event: KeyboardEvent) => {
    if (event.target !== event.currentTarget || event.repeat || !keys.includes(event.key)) return;
    // Space would scroll the page
    event.preventDefault();
    (event.currentTarget as HTMLElement).click();
  };

/** Makes a text with `onPress` reachable by the Tab key. */
export const pressableByKeyboard = { tabIndex: 0, onKeyDown: clickOn('Enter', ' ') } as const;

type Steps = Record<string, 1 | -1 | undefined>;
type Move = (step: 1 | -1) => void;

const sideways: Steps = { ArrowLeft: -1, ArrowRight: 1 };
const arrows: Steps = { ...sideways, ArrowDown: -1, ArrowUp: 1 };

const onArrow = (steps: Steps, move: Move) => (event: KeyboardEvent) => {
  const step = steps[event.key];
  if (!step) return;
  // the page would scroll
  event.preventDefault();
  move(step);
};

/** Arrow keys move a slider by one step. */
export const moveByArrowKeys = (move: Move) => ({ tabIndex: 0, onKeyDown: onArrow(arrows, move) }) as const;

const nextAndBefore: Steps = { ...sideways, ArrowUp: -1, ArrowDown: 1 };

/** Arrow keys move the focus within a radio group or a tab list, and wrap around. */
export function moveInGroup(event: KeyboardEvent) {
  const step = nextAndBefore[event.key];
  const element = event.currentTarget as HTMLElement;
  const group = element.closest('[role="radiogroup"], [role="tablist"]');
  if (!step || !group || event.target !== element) return;
  event.preventDefault();
  const members = Array.from(
    group.querySelectorAll<HTMLElement>(`[role="${element.getAttribute('role')}"]:not(:disabled)`),
  );
  members.at((members.indexOf(element) + step) % members.length)?.focus();
}

/** Arrow keys move a button among others. */
export const moveSideways = (move: Move) => ({
  'aria-keyshortcuts': 'ArrowLeft ArrowRight',
  onKeyDown: onArrow(sideways, move),
});
