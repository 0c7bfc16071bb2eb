// biome-ignore lint/style/noRestrictedImports: Android's version is no part of the system's name
import { Platform } from 'react-native';
import { KeyboardController, AndroidSoftInputModes as Mode } from 'react-native-keyboard-controller';
import type { WindowBehaviour } from './keyboardWindow';

const modes: Record<WindowBehaviour, number> = {
  move: Mode.SOFT_INPUT_STATE_ALWAYS_HIDDEN | Mode.SOFT_INPUT_ADJUST_PAN,
  shrink: Mode.SOFT_INPUT_ADJUST_RESIZE,
  still: Mode.SOFT_INPUT_ADJUST_NOTHING,
};

// before Android 11 the keyboard's events are worked out from a window that gives way to it
const canStayStill = Number(Platform.Version) >= 30;

// its web view comes from the store, which has newer ones only for Android 10 and later
export const webPagesAvoidKeyboard = Number(Platform.Version) >= 29;

export function setWindowBehaviour(behaviour: WindowBehaviour) {
  if (behaviour !== 'still' || canStayStill) KeyboardController.setInputMode(modes[behaviour]);
}
