/*
 * Takes the types of translation keys from the Romanian dictionary, so an unknown key fails to
 * compile.
 */
import 'i18next';
import type { Dictionary } from './ro';

declare module 'i18next' {
  interface CustomTypeOptions {
    resources: { translation: Dictionary };
    nsSeparator: false;
  }
}
