import type { Registration } from '@/platform/account/service';
import { currentUserId } from '@/platform/account/userScope';
import { sessionVar } from '@/state/scopedVars';

/** A sign-up whose code was sent, and not yet confirmed. */
export type PendingSignUp = {
  registrationId: string;
  data: Registration;
  /** The form's own values, for a return to it. */
  typed: Registration;
};

/** Milliseconds. Later the screen opens with the sign-in form again. */
const CODE_LIFETIME = 15 * 60_000;

const kept = sessionVar<(PendingSignUp & { userId: string; sentAt: number }) | undefined>(undefined);

/**
 * A link or a push closes the screen on which the code is awaited, and the SMS itself may hold a link. The next sign-in
 * screen goes on from here. It is never stored, since it contains the password.
 */
export const keepSignUp = (signUp: PendingSignUp | undefined) => {
  kept(signUp && { ...signUp, userId: currentUserId(), sentAt: Date.now() });
};

/** Without the typed password: another visitor may hold the phone by now, and the form can show it. */
export const keptSignUp = (): PendingSignUp | undefined => {
  const signUp = kept();
  const isUsable = signUp?.userId === currentUserId() && Date.now() - signUp.sentAt < CODE_LIFETIME;
  return isUsable ? { ...signUp, typed: { ...signUp.typed, password: '' } } : undefined;
};
