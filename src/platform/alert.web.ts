/*
 * Builds a modal dialog from the title, the message and the buttons, and shows it over the page. A
 * press closes the dialog and runs that button's handler; the close event then removes the element
 * and calls the helpers for the press and the focus. Calls share no state: each dialog brings its
 * own copy of the styles, which leaves the page with it.
 */
import type { AlertButton } from './alert';
import { shieldLastPress } from './pressShield.web';
import { restoreFocus } from './restoreFocus.web';
import { labelWindow } from './windowLabels.web';

// the page's `color-scheme` follows the app's theme
const look = `
  .system-alert {
    box-sizing: border-box;
    width: min(300px, 100vw - 48px);
    padding: 0;
    overflow: hidden auto;
    border: 0;
    border-radius: 16px;
    background: light-dark(#fff, #2c2c2e);
    color: light-dark(#000, #fff);
    box-shadow: 0 12px 40px rgb(0 0 0 / 0.3);
    font: 14px/20px Onest-regular, sans-serif;
    text-align: center;
    overflow-wrap: anywhere;
    white-space: pre-line;
    animation: system-alert 0.15s ease-out;
  }
  .system-alert::backdrop { background: rgb(0 2 8 / 0.5); animation: system-alert-backdrop 0.15s; }
  .system-alert p { margin: 0 20px; }
  .system-alert .title { margin-top: 20px; font: 16px/24px Onest-medium, sans-serif; }
  .system-alert .message { margin-top: 4px; color: light-dark(rgb(60 60 67 / 0.8), rgb(235 235 245 / 0.7)); }
  .system-alert .buttons { display: flex; flex-direction: column; gap: 1px; margin-top: 20px; }
  .system-alert .buttons.pair { flex-direction: row; }
  .system-alert button {
    flex: 1;
    min-height: 48px;
    padding: 8px 12px;
    border: 0;
    outline-offset: -4px;
    background: none;
    box-shadow: 0 0 0 1px light-dark(rgb(60 60 67 / 0.14), rgb(235 235 245 / 0.14));
    color: light-dark(#3b75ff, #5c9aff);
    font: 16px/20px Onest-medium, sans-serif;
    cursor: pointer;
  }
  .system-alert button.cancel { font-family: Onest-regular, sans-serif; }
  .system-alert button.destructive { color: light-dark(#ff5942, #ff634c); }
  .system-alert button:active { background: rgb(120 120 128 / 0.16); }
  @keyframes system-alert { from { opacity: 0; transform: scale(1.06); } }
  @keyframes system-alert-backdrop { from { opacity: 0; } }
`;

/**
 * Texts are set as `textContent`, so markup in a title or message is shown as plain characters. A
 * button without a style gets an empty class name.
 */
const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, className = '', text = '') =>
  Object.assign(document.createElement(tag), { className, textContent: text });

/** The web renderer has no system alerts, so this is a `dialog` element. */
export const showAlert = (title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) => {
  const dialog = element('dialog', 'system-alert');
  dialog.setAttribute('role', 'alertdialog');
  dialog.append(element('style', '', look), element('p', 'title', title));
  if (message) dialog.append(element('p', 'message', message));

  // Two buttons share one row; any other number is stacked in a column.
  const row = element('div', buttons.length === 2 ? 'buttons pair' : 'buttons');
  for (const { text, onPress, style } of buttons) {
    const button = element('button', style, text);
    // `showModal` focuses the element with `autofocus`, so Enter pressed at once cancels instead
    // of confirming.
    button.autofocus = style === 'cancel';
    button.onclick = () => {
      // `close()` only queues the close event, so `onPress` runs while the closed dialog is still
      // in the page, before `onclose` does its work.
      dialog.close();
      onPress?.();
    };
    row.append(button);
  }
  dialog.append(row);

  // as on phones, only its buttons close it
  dialog.oncancel = (event) => event.preventDefault();
  dialog.onclose = () => {
    dialog.remove();
    shieldLastPress();
    restoreFocus();
  };
  labelWindow(dialog);
  // The dialog must be in the document first: `showModal` throws for an element that isn't
  // connected.
  document.body.append(dialog);
  dialog.showModal();
};
