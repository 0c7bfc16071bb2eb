import { useRef } from 'react';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import type { ScreenNamesEnum } from '@/config/screenNames';
import { OnboardingMain } from './OnboardingMain';
import type { OnboardingStep } from './step';
import { type ScrollableRef, useOnboarding } from './useOnboarding';

type OnboardingProps = {
  screen: ScreenNamesEnum;
  steps: OnboardingStep[];
  /** For screens with several tours. */
  additionalStorageKey?: string;
  /** Scrolled to the top when an unfinished tour starts again. */
  scrollRef?: ScrollableRef;
  analyticsLocation?: AnalyticsLocationsEnum;
};

/** A tour of a screen. Once finished or skipped, it isn't shown again on this phone. */
export function Onboarding({
  screen,
  steps,
  additionalStorageKey,
  scrollRef,
  analyticsLocation,
}: OnboardingProps) {
  const { storageKey, ...state } = useOnboarding(screen, scrollRef, additionalStorageKey);
  // stays mounted after the last step, while its window closes
  const hasBegun = useRef(false);
  hasBegun.current ||= state.onboardingState.isVisible;

  if (!screen || !steps.length || !hasBegun.current) return null;

  return (
    <OnboardingMain {...state} steps={steps} storageKey={storageKey} analyticsLocation={analyticsLocation} />
  );
}
