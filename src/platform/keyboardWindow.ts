/**
 * How Android's window gives way to the keyboard. Usually it moves up as far as the field needs; a screen that looks
 * after its own field lets it stay still, one with a field at its lower edge lets it shrink.
 */
export type WindowBehaviour = 'move' | 'shrink' | 'still';

/** Whether the system's web view keeps a page's focused field above the keyboard. */
export const webPagesAvoidKeyboard = true;

/** Other systems leave their windows as they are. */
export const setWindowBehaviour = (_behaviour: WindowBehaviour) => {};
