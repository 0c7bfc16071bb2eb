import { post } from './post';
import { settings } from './settings';

export const nativeLog = {
  /** Adds a line to the phone's log of the app. */
  log: (text: string) => post(`${settings.NATIVE_LOG_URL}/lines`, { text }),
};
