import { makeVar } from '@apollo/client';

/**
 * The last heart that led to the sign-in. Lists keep their rows then, or nobody would see that it has worked.
 */
export const signInHeart = makeVar<{ id: string | string[] } | undefined>(undefined);
