import type { Registration } from '@/platform/account/service';
import { currentUserId } from '@/platform/account/userScope';
import { sessionVar } from '@/state/scopedVars';

/** A sign-up whose code was sent, and not yet confirmed. */
export type PendingSignUp = {
  registrationId: string;
  data: Registration;
  /** As the form had it, for the way back. */
  typed: Registration;
};

/** An older code is of no use: the sign-in form is what the user wants by then. */
const CODE_LIFETIME = 15 * 60_000;

const kept = sessionVar<(PendingSignUp & { userId: string; sentAt: number }) | undefined>(undefined);

/**
 * A link or a push closes the screen on which the code is awaited, and the SMS itself may hold a link. The next sign-in
 * screen goes on from here. It stays in memory only, since it has the password.
 */
export const keepSignUp = (signUp: PendingSignUp | undefined) => {
  kept(signUp && { ...signUp, userId: currentUserId(), sentAt: Date.now() });
};

export const keptSignUp = (): PendingSignUp | undefined => {
  const signUp = kept();
  const isUsable = signUp?.userId === currentUserId() && Date.now() - signUp.sentAt < CODE_LIFETIME;
  return isUsable ? signUp : undefined;
};
