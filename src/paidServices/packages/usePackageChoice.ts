/*
 * Joins the offered packages with the values of the package form. The form is the only store of
 * the choice: `choosePackage` and `setRenew` write to it, and `useWatch` brings the new values
 * back into the result.
 */
import { useReactiveVar } from '@apollo/client';
import { useCallback, useMemo } from 'react';
import { useWatch } from 'react-hook-form';
import { BASIC_PACKAGE_ID } from '@/config/adForm';
import type { PackageForm } from '@/config/adFormTypes';
import { PackageAlias } from '@/config/schemaTypes';
import { setAdFormVars } from '@/state/adForm';
import { type AdPackage, formatPackages } from './packageList';

/** The packages that can be chosen, and the selected one in the package form. */
export function usePackageChoice(packageForm: PackageForm, offered: AdPackage[]) {
  const { freeAdRestriction, paymentProduct } = useReactiveVar(setAdFormVars);
  const { control, setValue } = packageForm;
  const [chosenId, renew] = useWatch({ control, name: ['package.id', 'package.autoRenew'] });
  // The form starts with an empty id, which has to match the free card in the list.
  const activePkgId = chosenId || BASIC_PACKAGE_ID;

  const formattedPackages = useMemo(
    () => formatPackages(offered, { freeAdRestriction, paymentProduct }),
    [offered, freeAdRestriction, paymentProduct],
  );

  const setRenew = useCallback((isRenewed: boolean) => setValue('package.autoRenew', isRenewed), [setValue]);

  const choosePackage = useCallback(
    ({ id, alias }: Pick<AdPackage, 'id' | 'alias'>) => {
      setValue('package.id', id);
      // Otherwise a renewal switched on for a paid package would stay in the form with the free
      // one.
      if (alias === PackageAlias.PackageAliasBasic) setRenew(false);
    },
    [setValue, setRenew],
  );

  return {
    formattedPackages,
    activePkgId,
    activePkg: formattedPackages.find(({ id }) => id === activePkgId),
    renew,
    setRenew,
    choosePackage,
  };
}
