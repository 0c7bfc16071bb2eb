import { useEffect, useState } from 'react';
import { type TooltipKeysEnum, thirtyDaysInMilliseconds } from '@/components/onboarding/tooltipConstants';
import { secureStorage } from '@/platform/secureStorage';
import { useEffectEvent } from '@/platform/useEffectEvent';

type Showings = {
  count: number;
  /** When it was last shown, in milliseconds. */
  timestamp: number;
};

export type TooltipRules = {
  /** Where the showings are counted. */
  tooltipKey: TooltipKeysEnum;
  /** The most showings, and the least time between two of them; 0 stands for the default. */
  conditions?: Partial<Showings>;
  /** Shown each time, and not counted. */
  unlimitedShows?: boolean;
};

const MOST_SHOWINGS = 3;

const store = (key: TooltipKeysEnum, showings: Showings) =>
  secureStorage.setItem(key, JSON.stringify(showings)).catch(() => {});

export async function getTooltipByKey(key: TooltipKeysEnum): Promise<Showings> {
  const stored = await secureStorage.getItem(key);
  if (stored) return JSON.parse(stored);
  const none = { count: 0, timestamp: Date.now() };
  await store(key, none);
  return none;
}

/** Whether the tooltip may show now, which is then counted. */
async function takeShowing({ tooltipKey, conditions, unlimitedShows }: TooltipRules) {
  if (unlimitedShows) return true;
  const { count, timestamp } = await getTooltipByKey(tooltipKey);
  const isPaused = count > 0 && Date.now() - timestamp < (conditions?.timestamp || thirtyDaysInMilliseconds);
  if (isPaused || count >= (conditions?.count || MOST_SHOWINGS)) return false;
  store(tooltipKey, { count: count + 1, timestamp: Date.now() });
  return true;
}

export function useTooltip(rules: TooltipRules) {
  const [visibility, setVisibility] = useState(false);

  const take = useEffectEvent(() => takeShowing(rules));
  useEffect(() => {
    // what can't be read stays hidden
    take().then(setVisibility, () => {});
  }, []);

  return { visibility, hideTooltip: () => setVisibility(false) };
}
