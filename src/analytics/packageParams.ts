/*
 * Builds the analytics parameters of a package: the type is looked up by alias, where a missing
 * alias counts as unspecified, and the price in cents goes through `formatCents`.
 */
import { PackageTypeByAlias } from '@/config/adverts';
import { PackageAlias } from '@/config/schemaTypes';
import { formatCents } from '@/config/utils/formatCents';

type ReportedPackage = {
  alias?: PackageAlias | null;
  /** Days. */
  duration?: number | null;
  /**
   * Without it, `publish_qty` is undefined.
   */
  autoRepublish?: { totalCount?: number | null } | null;
  /** Cents. */
  price?: number | null;
};

/** The parameters of a package in all events about it. */
export const packageParams = ({ alias, duration, autoRepublish, price }: ReportedPackage) => ({
  type: PackageTypeByAlias[alias ?? PackageAlias.PackageAliasUnspecified],
  active_days: duration,
  publish_qty: autoRepublish?.totalCount,
  budget: formatCents(price),
});
