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
  /** The storage key of the counter. */
  tooltipKey: TooltipKeysEnum;
  /** The maximum number of times, and the minimum interval in milliseconds. 0 means the default. */
  conditions?: Partial<Showings>;
  /** Shown each time, and not counted. */
  unlimitedShows?: boolean;
};

const DEFAULT_MAX_COUNT = 3;

const store = (key: TooltipKeysEnum, showings: Showings) =>
  secureStorage.setItem(key, JSON.stringify(showings)).catch(() => {});

async function getTooltipByKey(key: TooltipKeysEnum): Promise<Showings> {
  const stored = await secureStorage.getItem(key);
  if (stored) return JSON.parse(stored);
  const none = { count: 0, timestamp: Date.now() };
  await store(key, none);
  return none;
}

/** Whether the tooltip may be shown now. If so, it is counted. */
async function countIfAllowed({ tooltipKey, conditions, unlimitedShows }: TooltipRules) {
  if (unlimitedShows) return true;
  const { count, timestamp } = await getTooltipByKey(tooltipKey);
  const isPaused = count > 0 && Date.now() - timestamp < (conditions?.timestamp || thirtyDaysInMilliseconds);
  if (isPaused || count >= (conditions?.count || DEFAULT_MAX_COUNT)) return false;
  store(tooltipKey, { count: count + 1, timestamp: Date.now() });
  return true;
}

export function useTooltip(rules: TooltipRules) {
  const [visibility, setVisibility] = useState(false);

  const checkRules = useEffectEvent(() => countIfAllowed(rules));
  useEffect(() => {
    // stays hidden if the counter can't be read
    checkRules().then(setVisibility, () => {});
  }, []);

  return { visibility, hideTooltip: () => setVisibility(false) };
}
