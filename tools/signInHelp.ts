import { confirmationCode } from '../sandbox/services/account/phones.ts';

/** How a developer signs in to the app when it runs with the sandbox. */
export const signInHelp = `  Sign in  ana / parola123 (private), motors / parola123 (business)
  SMS code ${confirmationCode}, for every phone number`;
