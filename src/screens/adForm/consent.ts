import type { FieldErrors, Resolver } from 'react-hook-form';
import type { PackageFormValues } from '@/config/adFormTypes';

/** Nothing is published without consent to the rules, also while the field that asks for it isn't drawn yet. */
export const needsConsent =
  (message: string): Resolver<PackageFormValues> =>
  (values) => {
    const errors: FieldErrors<PackageFormValues> = { agreement: { type: 'required', message } };
    return values.agreement ? { values, errors: {} } : { values: {}, errors };
  };
