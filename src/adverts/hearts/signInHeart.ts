import { sessionVar } from '@/state/scopedVars';

/**
 * The last heart that led to the sign-in. Lists keep their rows then, or nobody would see that it has worked.
 */
export const signInHeart = sessionVar<{ id: string | string[] } | undefined>(undefined);
