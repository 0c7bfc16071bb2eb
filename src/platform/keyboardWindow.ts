/**
 * How Android's window makes room for the keyboard. By default it moves up until the field is visible. A screen with a
 * field at its lower edge shrinks instead, and a screen that moves its field itself stays still.
 */
export type WindowBehaviour = 'move' | 'shrink' | 'still';

/** Whether the system's web view keeps a page's focused field above the keyboard. */
export const webPagesAvoidKeyboard = true;

/** Only Android changes the window. */
export const setWindowBehaviour = (_behaviour: WindowBehaviour) => {};
