import { isPackageActive } from '@/adverts/activePackage';
import type { AdFormVars } from '@/config/adForm';

type CurrentPackage = Parameters<typeof isPackageActive>[0];

/** Whether a package was bought after the form had opened. Sending the form's choice would replace it. */
export const isPackageBoughtSince = (known: AdFormVars['selectedPackage'], current: CurrentPackage) =>
  isPackageActive(current) && !(isPackageActive(known) && known.alias === current?.name);
