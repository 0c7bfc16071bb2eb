import { type Resolver, useForm } from 'react-hook-form';
import type { PackageForm, PackageFormValues } from '@/config/adFormTypes';

const defaultValues: PackageFormValues = { agreement: false, package: { id: '', autoRenew: false } };

/** The form values for the package and the consent to the rules. An empty id is the free package. */
export const usePackageForm = (resolver?: Resolver<PackageFormValues>): PackageForm =>
  useForm<PackageFormValues>({ mode: 'all', defaultValues, resolver });
