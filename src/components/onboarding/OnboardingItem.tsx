/*
 * Draws the bubble of one tour step, either inside the step's own highlight once its target is
 * mounted, or in the middle of the screen if the target is missing. `useTargetMounted` decides
 * between the two, and the same bubble element serves both. Moving on and skipping are left to the
 * handlers that are passed in.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { OnboardingTooltip } from './OnboardingTooltip';
import type { OnboardingStep } from './step';
import { useTargetMounted } from './useTargetMounted';

type OnboardingItemProps = {
  step: OnboardingStep;
  /**
   * Counts from 0: `OnboardingMain` uses the same number as the index into its steps.
   */
  onboardingStep: number;
  totalSteps: number;
  handleNextStep: () => void;
  handleSkipOnboarding: () => void;
};

export function OnboardingItem({
  step,
  onboardingStep,
  totalSteps,
  handleNextStep,
  handleSkipOnboarding,
}: OnboardingItemProps) {
  const { t } = useTranslation();
  const { HighlightComponent, arrow, buttons, noDefaultButton, onPress } = step;
  // While both are false, no bubble is drawn at all.
  const { isMounted, isMissing } = useTargetMounted(step.ref);

  // `noDefaultButton` removes the button even if `buttons` has a title. Otherwise the first
  // button's title is used, or the translated default.
  const bubble = (
    <OnboardingTooltip
      title={step.title}
      description={step.description}
      currentStep={onboardingStep}
      totalSteps={totalSteps}
      buttonTitle={noDefaultButton ? undefined : (buttons?.[0]?.title ?? t('onboarding_next_step'))}
      buttonAction={() => {
        // Runs while this step is still the current one; if it throws, the tour doesn't move on.
        onPress?.();
        handleNextStep();
      }}
      closeAction={handleSkipOnboarding}
      arrowPosition={isMissing ? 'none' : arrow?.position}
      arrowMarginLeft={arrow?.marginLeft}
      arrowMarginRight={arrow?.marginRight}
    />
  );

  return (
    <Animated.View
      entering={FadeIn.delay(450)}
      exiting={FadeOut.delay(450)}
      style={StyleSheet.absoluteFill}
      // presses beside the bubble reach the overlay, which ends the tour
      pointerEvents="box-none"
      testID="onboarding-item"
    >
      {HighlightComponent && isMounted && (
        <HighlightComponent targetRef={step.ref} handleNextStep={handleNextStep}>
          {bubble}
        </HighlightComponent>
      )}
      {isMissing && (
        // mounted again for each step, so that screen readers say it
        <Middle key={onboardingStep} pointerEvents="box-none">
          {bubble}
        </Middle>
      )}
    </Animated.View>
  );
}

const Middle = styled.View`
  flex: 1;
  justify-content: center;
`;
