import { sessionVar } from '@/state/scopedVars';

/** The favourite that waits for the sign-in. Lists keep its row meanwhile, so that the user sees the result. */
export const favoriteAwaitingSignIn = sessionVar<{ id: string | string[] } | undefined>(undefined);
