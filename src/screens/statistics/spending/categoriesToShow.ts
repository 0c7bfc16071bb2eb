/*
 * Turns the server's spending list into the entries for the chart and gives each a fixed colour.
 * The colour table covers the whole enum, so a new service type doesn't compile until it has a
 * colour.
 */
import type { CategorySpending } from '@/api/rest/statistics';
import { StatsTypeEnum } from '@/config/statistics';

/** The same in both themes. */
const statsTypeColors: Record<StatsTypeEnum, string> = {
  [StatsTypeEnum.autorepublish]: '#88BF45',
  [StatsTypeEnum.frameAnimation]: '#FC005A',
  [StatsTypeEnum.republish]: '#AB00B5',
  [StatsTypeEnum.frame]: '#FFCF31',
  [StatsTypeEnum.publish]: '#FFF100',
  [StatsTypeEnum.label]: '#746AAF',
  [StatsTypeEnum.booster]: '#288BA8',
  [StatsTypeEnum.animation]: '#018FFB',
  [StatsTypeEnum.business]: '#E289B9',
  [StatsTypeEnum.adBlock]: '#A9AA98',
  [StatsTypeEnum.wideCard]: '#3B75FF',
  [StatsTypeEnum.packages]: '#13B060',
};

export type ShownCategory = { name: StatsTypeEnum; amount: number; color: string };

/** In the server's order. Unknown services are left out, and only included in the total. */
export const categoriesToShow = (categories: CategorySpending[] | null | undefined): ShownCategory[] =>
  (categories ?? []).flatMap(({ categoryName, amount }) => {
    // Searching the enum's values also narrows the name to the enum type. Without a match the
    // empty array makes `flatMap` drop the entry.
    const name = Object.values(StatsTypeEnum).find((known) => known === categoryName);
    return name ? [{ name, amount, color: statsTypeColors[name] }] : [];
  });
