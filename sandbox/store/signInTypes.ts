/** The account service's data about sign-ups and phones. */
export type SignInState = {
  /** Sign-ups that wait for the code sent to their phone, by registration id. */
  registrations: Record<string, { login: string; password: string; phone: string }>;
  /** Phones by their notification token; each gets the notifications of its account. */
  devices: Record<string, { platform: string; accountId: string | null }>;
};
