import { useRef } from 'react';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import type { ScreenNamesEnum } from '@/config/screenNames';
import { OnboardingMain } from './OnboardingMain';
import type { OnboardingStep } from './step';
import { type ScrollableRef, useOnboarding } from './useOnboarding';

type OnboardingProps = {
  screen: ScreenNamesEnum;
  steps: OnboardingStep[];
  /** Lets one screen hold several tours. */
  additionalStorageKey?: string;
  /** Brought back to its top when an unfinished tour starts again. */
  scrollRef?: ScrollableRef;
  analyticsLocation?: AnalyticsLocationsEnum;
};

/** Leads once through a screen; finished or skipped, it never shows again on this phone. */
export function Onboarding({
  screen,
  steps,
  additionalStorageKey,
  scrollRef,
  analyticsLocation,
}: OnboardingProps) {
  const { storageKey, ...state } = useOnboarding(screen, scrollRef, additionalStorageKey);
  // its window goes a moment after its last step
  const hasBegun = useRef(false);
  hasBegun.current ||= state.onboardingState.isVisible;

  if (!screen || !steps.length || !hasBegun.current) return null;

  return (
    <OnboardingMain {...state} steps={steps} storageKey={storageKey} analyticsLocation={analyticsLocation} />
  );
}
