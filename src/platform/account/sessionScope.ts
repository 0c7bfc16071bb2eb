import { createContext, useSyncExternalStore } from 'react';
import { currentSession, subscribe } from './session';

const currentKey = () => String(currentSession().sessionNumber);

/** Changes when the session ends. As the `key` of a component it resets the state that the former user has left. */
export const useSessionKey = () => useSyncExternalStore(subscribe, currentKey, currentKey);

/** Whether the screen was opened in a previous session, and mounted again when that ended. */
export const IsFromPreviousSession = createContext(false);
