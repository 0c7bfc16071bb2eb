import { type RefObject, useEffect, useState } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { OnboardingPrefix, readOutcome, writeOutcome } from './record';
import { HIDDEN } from './step';

export type ScrollableRef = RefObject<{
  scrollTo?: (target: { x: number; y: number; animated: boolean }) => void;
} | null>;

/** Shows the tour when it mounts, unless it was finished or skipped on this phone. */
export function useOnboarding(screen: string, scrollRef?: ScrollableRef, additionalStorageKey = '') {
  const [onboardingState, setOnboardingState] = useState(HIDDEN);
  const storageKey = `${OnboardingPrefix}${screen}${additionalStorageKey}`;

  const showUnfinished = useEffectEvent(async () => {
    const outcome = await readOutcome(storageKey);
    if (outcome === 'done') return;
    // written before the tour is shown: if the storage fails, the tour would come back at every start
    if (!outcome) await writeOutcome(storageKey, 'pending');
    setOnboardingState({ isVisible: true, step: 0 });
    if (outcome === 'pending') scrollRef?.current?.scrollTo?.({ x: 0, y: 0, animated: true });
  });

  useEffect(() => {
    // a storage failure just hides the tour
    showUnfinished().catch(() => {});
  }, []);

  return { onboardingState, setOnboardingState, storageKey };
}
