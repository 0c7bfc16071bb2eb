import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { OnboardingTooltip } from './OnboardingTooltip';
import type { OnboardingStep } from './step';
import { useIsThere } from './useIsThere';

type OnboardingItemProps = {
  step: OnboardingStep;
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
  const isTargetThere = useIsThere(step.ref);

  return (
    <Animated.View
      entering={FadeIn.delay(450)}
      exiting={FadeOut.delay(450)}
      style={StyleSheet.absoluteFill}
      // what lies beside the bubble is the overlay's, which ends the tour
      pointerEvents="box-none"
      testID="onboarding-item"
    >
      {HighlightComponent && isTargetThere && (
        <HighlightComponent targetRef={step.ref} handleNextStep={handleNextStep}>
          <OnboardingTooltip
            title={step.title}
            description={step.description}
            currentStep={onboardingStep}
            totalSteps={totalSteps}
            buttonTitle={noDefaultButton ? undefined : (buttons?.[0]?.title ?? t('onboarding_next_step'))}
            buttonAction={() => {
              onPress?.();
              handleNextStep();
            }}
            closeAction={handleSkipOnboarding}
            arrowPosition={arrow?.position}
            arrowMarginLeft={arrow?.marginLeft}
            arrowMarginRight={arrow?.marginRight}
          />
        </HighlightComponent>
      )}
    </Animated.View>
  );
}
