import { post } from './post';
import { settings } from './settings';

export const nativeLog = {
  /** Adds one text to the phone's own log of the app. */
  log: (text: string) => post(`${settings.NATIVE_LOG_URL}/lines`, { text }),
};
