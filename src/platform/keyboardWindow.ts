/**
 * How Android makes room for the keyboard, as in its `windowSoftInputMode`. By default it pans the window until the field
 * is visible. A screen with a field at its lower edge is resized instead. With 'nothing' the screen moves its field itself.
 */
export type SoftInputMode = 'pan' | 'resize' | 'nothing';

/** Whether the system's web view keeps a page's focused field above the keyboard. */
export const webPagesAvoidKeyboard = true;

/** Only Android has these modes. */
export const setSoftInputMode = (_mode: SoftInputMode) => {};
