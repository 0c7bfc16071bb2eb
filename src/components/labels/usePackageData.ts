/*
 * Maps a package to its look in the current theme. Callers with a plain name first turn it into an
 * alias through the table, as PackageLabel does, and then pass that to the hook, which picks one
 * set of values.
 */
import { useTheme } from 'styled-components/native';
import { PackageAlias } from '@/config/schemaTypes';

/**
 * The keys are lower case, so a name must be lowered before the lookup: Turbo finds nothing, turbo
 * does. A miss gives undefined at run time, although the type doesn't say so.
 */
export const PACKAGE_ALIAS_BY_STRING: Record<string, PackageAlias> = {
  basic: PackageAlias.PackageAliasBasic,
  lite: PackageAlias.PackageAliasLite,
  plus: PackageAlias.PackageAliasPlus,
  turbo: PackageAlias.PackageAliasTurbo,
};

/** The colours of a publication package, and how many times more views it brings. `alias` is the server's name. */
export function usePackageData(alias?: string | null, labelType = false) {
  const { colors } = useTheme();

  // In the four known packages labelType changes only bg; the other values stay the same.
  switch (alias) {
    case PackageAlias.PackageAliasBasic:
      return {
        color: colors.blue,
        bg: labelType ? colors.labelBlue2 : colors.labelBlue,
        headColor: colors.blue3,
        views: 0,
      };
    case PackageAlias.PackageAliasLite:
      return {
        color: colors.orange,
        bg: labelType ? colors.labelOrange2 : colors.labelOrange,
        headColor: colors.orange2,
        views: 2,
      };
    case PackageAlias.PackageAliasPlus:
      return {
        color: colors.green,
        bg: labelType ? colors.labelGreen2 : colors.labelGreen,
        headColor: colors.green2,
        views: 3,
      };
    case PackageAlias.PackageAliasTurbo:
      return {
        color: colors.red,
        bg: labelType ? colors.labelRed2 : colors.labelRed,
        headColor: colors.red2,
        views: 5,
      };
    // Takes in null, undefined, the unspecified alias and unknown names, so callers always get a
    // complete object.
    default:
      return { color: colors.labelColor1, bg: colors.labelColor4, headColor: colors.labelColor4, views: 0 };
  }
}
