// biome-ignore lint/style/noRestrictedImports: Android's version is no part of the system's name
import { Platform } from 'react-native';
import { KeyboardController, AndroidSoftInputModes as Mode } from 'react-native-keyboard-controller';
import type { WindowBehaviour } from './keyboardWindow';

const modes: Record<WindowBehaviour, number> = {
  move: Mode.SOFT_INPUT_STATE_ALWAYS_HIDDEN | Mode.SOFT_INPUT_ADJUST_PAN,
  shrink: Mode.SOFT_INPUT_ADJUST_RESIZE,
  still: Mode.SOFT_INPUT_ADJUST_NOTHING,
};

// before Android 11 keyboard events are derived from the window's movement, so it can't stay still
const canStayStill = Number(Platform.Version) >= 30;

// the web view is updated by the store, but not before Android 10
export const webPagesAvoidKeyboard = Number(Platform.Version) >= 29;

export function setWindowBehaviour(behaviour: WindowBehaviour) {
  if (behaviour !== 'still' || canStayStill) KeyboardController.setInputMode(modes[behaviour]);
}
