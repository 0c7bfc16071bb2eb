import { isPackageActive } from '@/adverts/activePackage';
import type { AdFormVars } from '@/config/adForm';

type CurrentPackage = Parameters<typeof isPackageActive>[0];

/** Whether the advert has a paid package that its form doesn't know. The form's choice would take its place. */
export const isPackageBoughtSince = (known: AdFormVars['selectedPackage'], current: CurrentPackage) =>
  isPackageActive(current) && !(isPackageActive(known) && known.alias === current?.name);
