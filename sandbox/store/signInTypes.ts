/** What the account service keeps about people who are signing in or up. */
export type SignInState = {
  /** Sign-ups that wait for the code sent to their phone, by registration id. */
  registrations: Record<string, { login: string; password: string; phone: string }>;
  /** Phones with the app, by the notification service's token; the account gets its notifications there. */
  devices: Record<string, { platform: string; accountId: string | null }>;
};
