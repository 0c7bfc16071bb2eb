import type { AlertButton } from './alert';

const style = (element: HTMLElement, rules: Partial<CSSStyleDeclaration>) =>
  Object.assign(element.style, rules);

const line = (text: string, weight: string) => {
  const element = document.createElement('div');
  element.textContent = text;
  style(element, { fontWeight: weight, marginBottom: '8px', textAlign: 'center' });
  return element;
};

/** The web renderer has no system alerts: a plain dialog of the browser's own stands in. */
export const showAlert = (title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) => {
  const dialog = document.createElement('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  style(dialog, {
    border: 'none',
    borderRadius: '14px',
    padding: '20px',
    width: '270px',
    font: '15px Onest-regular, sans-serif',
    boxShadow: '0 8px 40px rgba(0, 0, 0, 0.3)',
  });
  dialog.append(line(title, '600'));
  if (message) dialog.append(line(message, '400'));
  for (const { text, onPress } of buttons) {
    const button = document.createElement('button');
    button.textContent = text;
    style(button, {
      display: 'block',
      width: '100%',
      padding: '12px',
      border: 'none',
      borderTop: '1px solid #ddd',
      background: 'none',
      font: 'inherit',
      color: '#0a6cff',
      cursor: 'pointer',
    });
    button.onclick = () => {
      dialog.close();
      onPress?.();
    };
    dialog.append(button);
  }
  dialog.onclose = () => dialog.remove();
  document.body.append(dialog);
  dialog.showModal();
};
