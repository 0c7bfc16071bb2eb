/*
 * Moves a tour through its steps, hides it at the end or on skipping, and stores which of the two
 * happened. The state belongs to the caller and is changed through setOnboardingState. Analytics
 * reports need an analyticsLocation and count steps from 1.
 */
import { useCallback, useEffect } from 'react';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import { analyticsLogEvent } from '@/analytics/steps';
import { writeOutcome } from './record';
import { HIDDEN, type OnboardingState } from './step';

type OnboardingActionsOptions = {
  onboardingState: OnboardingState;
  setOnboardingState: (state: OnboardingState) => void;
  total: number;
  storageKey: string;
  analyticsLocation?: AnalyticsLocationsEnum;
};

export function useOnboardingActions({
  onboardingState,
  setOnboardingState,
  total,
  storageKey,
  analyticsLocation,
}: OnboardingActionsOptions) {
  const { step, isVisible } = onboardingState;

  const report = useCallback(
    (send: typeof analyticsLogEvent.showOnboardingStep) => {
      if (analyticsLocation) send({ location: analyticsLocation, step: step + 1 });
    },
    [analyticsLocation, step],
  );

  useEffect(() => {
    if (isVisible && step === 0) report(analyticsLogEvent.showOnboardingStep);
  }, [isVisible, step, report]);

  const handleNextStep = async () => {
    report(analyticsLogEvent.showOnboardingStep);
    // With a total of 4, steps 0 to 2 move on and step 3 ends the tour.
    if (step < total - 1) {
      setOnboardingState({ isVisible, step: step + 1 });
      return;
    }
    setOnboardingState(HIDDEN);
    await writeOutcome(storageKey, 'viewed').catch(() => {});
  };

  // Hiding comes first, so the screen doesn't wait for the storage. report still sends the step
  // that was left, as it holds this render's value. If the write fails, the record stays pending
  // and the tour returns at the next mount.
  const handleSkipOnboarding = async () => {
    setOnboardingState(HIDDEN);
    report(analyticsLogEvent.skipOnboardingStep);
    await writeOutcome(storageKey, 'skipped').catch(() => {});
  };

  return { handleNextStep, handleSkipOnboarding, onboardingState, totalSteps: total - 1 };
}
