/*
 * Turns the badge kind of a row into what stands at its right edge: a green pill for a running
 * service, otherwise a package label. A package that isn't active or has no start is shown as the
 * basic one, without a time.
 */
import { addDays } from 'date-fns/addDays';
import { useTranslation } from 'react-i18next';
import { isPackageActive } from '@/adverts/activePackage';
import PackageLabel from '@/components/labels/PackageLabel';
import { PackageAlias } from '@/config/schemaTypes';
import useDateFormat from '@/hooks/useDateFormat';
import { Label } from './Label';
import type { MenuPackage } from './menuAdvert';
import { SettingsItemBadge } from './menuRows';

type Props = { badge: SettingsItemBadge; currentPackage?: MenuPackage | null };

/** Shows that a service is on, or the package with its remaining time. */
export function RightBadge({ badge, currentPackage }: Props) {
  const { t } = useTranslation();
  const [, formatDateToNow] = useDateFormat();

  if (badge === SettingsItemBadge.GREEN) return <Label>{t('on')}</Label>;

  const { name, startedAt, duration } = currentPackage ?? {};
  if (!isPackageActive(currentPackage) || !startedAt)
    return <PackageLabel bg showIcon={false} packageTitle={PackageAlias.PackageAliasBasic} />;

  // `startedAt` is in seconds, hence the factor 1000. A start of 1700000000 with 30 days ends at
  // 1702592000, give or take a clock change. Without a duration the end equals the start.
  const end = addDays(Number(startedAt) * 1000, duration ?? 0);
  return <PackageLabel bg showIcon={false} packageTitle={name} duration={formatDateToNow(end)} />;
}
