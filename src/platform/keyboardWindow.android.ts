// biome-ignore lint/style/noRestrictedImports: Android's version is no part of the system's name
import { Platform } from 'react-native';
import { KeyboardController, AndroidSoftInputModes as Mode } from 'react-native-keyboard-controller';
import type { SoftInputMode } from './keyboardWindow';

const modes: Record<SoftInputMode, number> = {
  pan: Mode.SOFT_INPUT_STATE_ALWAYS_HIDDEN | Mode.SOFT_INPUT_ADJUST_PAN,
  resize: Mode.SOFT_INPUT_ADJUST_RESIZE,
  nothing: Mode.SOFT_INPUT_ADJUST_NOTHING,
};

// before Android 11 keyboard events are derived from the window's movement, so the window has to move
const canDoNothing = Number(Platform.Version) >= 30;

// the web view is updated by the store, but not before Android 10
export const webPagesAvoidKeyboard = Number(Platform.Version) >= 29;

export function setSoftInputMode(mode: SoftInputMode) {
  if (mode !== 'nothing' || canDoNothing) KeyboardController.setInputMode(modes[mode]);
}
