import { ownVar } from '@/state/kept';

/**
 * The last heart that led to the sign-in. Lists keep their rows then, or nobody would see that it has worked.
 */
export const signInHeart = ownVar<{ id: string | string[] } | undefined>(undefined);
