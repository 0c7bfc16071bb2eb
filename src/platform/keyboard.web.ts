const takesText = (target: EventTarget | null) =>
  target instanceof HTMLTextAreaElement ||
  (target instanceof HTMLInputElement && !['checkbox', 'radio', 'file', 'range'].includes(target.type));

/** Browsers tell nothing of a keyboard: a phone's would be up while a text field has the focus. */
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

/** A browser's page ends above the keyboard. */
export const keyboardHeight = () => 0;

/** In a browser a pressed button takes the focus from the field. */
export const keepsKeyboard = { onMouseDown: (event: MouseEvent) => event.preventDefault() };

export const clickOn =
  (...keys: string[]) =>
  (event: KeyboardEvent) => {
    if (event.target !== event.currentTarget || event.repeat || !keys.includes(event.key)) return;
    // Space would scroll the page
    event.preventDefault();
    (event.currentTarget as HTMLElement).click();
  };

/** For a text that can be pressed: a browser's keyboard would pass it by. */
export const reachedByKeyboard = { tabIndex: 0, onKeyDown: clickOn('Enter', ' ') } as const;

const arrows: Record<string, 1 | -1 | undefined> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
};

/** For a slider: arrows move it by one step. */
export const movedByArrows = (move: (step: 1 | -1) => void) => ({
  tabIndex: 0 as const,
  onKeyDown: (event: KeyboardEvent) => {
    const step = arrows[event.key];
    if (!step) return;
    // the page would scroll
    event.preventDefault();
    move(step);
  },
});
