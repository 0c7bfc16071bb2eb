import { createContext, useSyncExternalStore } from 'react';
import { currentSession, subscribe } from './session';

const currentTurn = () => String(currentSession().turn.count);

/** Another text for each next person: what is keyed by it begins anew, and passes nothing on. */
export const useTurn = () => useSyncExternalStore(subscribe, currentTurn, currentTurn);

/** Whether a former person has opened the screen, which has begun anew since. */
export const IsTakenOver = createContext(false);
