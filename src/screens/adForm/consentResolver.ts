import type { FieldErrors, Resolver } from 'react-hook-form';
import type { PackageFormValues } from '@/config/adFormTypes';

/** Requires the consent to the rules even before its check box is rendered, which a rule of the field wouldn't. */
export const consentResolver =
  (message: string): Resolver<PackageFormValues> =>
  (values) => {
    const errors: FieldErrors<PackageFormValues> = { agreement: { type: 'required', message } };
    return values.agreement ? { values, errors: {} } : { values: {}, errors };
  };
