import { type RefObject, useEffect, useState } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { OnboardingPrefix, readOutcome, writeOutcome } from './record';
import { HIDDEN } from './step';

export type ScrollableRef = RefObject<{
  scrollTo?: (target: { x: number; y: number; animated: boolean }) => void;
} | null>;

/** Shows a tour that this phone hasn't finished yet; decided once, when the tour mounts. */
export function useOnboarding(screen: string, scrollRef?: ScrollableRef, additionalStorageKey = '') {
  const [onboardingState, setOnboardingState] = useState(HIDDEN);
  const storageKey = `${OnboardingPrefix}${screen}${additionalStorageKey}`;

  const showUnfinished = useEffectEvent(async () => {
    const outcome = await readOutcome(storageKey);
    if (outcome === 'done') return;
    // written before the tour shows: without a record it would come back for ever
    if (!outcome) await writeOutcome(storageKey, 'pending');
    setOnboardingState({ isVisible: true, step: 0 });
    if (outcome === 'pending') scrollRef?.current?.scrollTo?.({ x: 0, y: 0, animated: true });
  });

  useEffect(() => {
    // a tour is no reason to trouble anyone with a storage failure
    showUnfinished().catch(() => {});
  }, []);

  return { onboardingState, setOnboardingState, storageKey };
}
