import { createContext, useSyncExternalStore } from 'react';
import { currentSession, subscribe } from './session';

const currentKey = () => String(currentSession().sessionNumber);

/** Changes when the session ends. As the `key` of a component it drops the former user's state. */
export const useSessionKey = () => useSyncExternalStore(subscribe, currentKey, currentKey);

/** Whether the screen was opened by a former user, and has been mounted again since. */
export const IsFromFormerSession = createContext(false);
