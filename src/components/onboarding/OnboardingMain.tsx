import { useIsFocused } from '@react-navigation/native';
import type { GestureResponderEvent } from 'react-native';
import styled from 'styled-components/native';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import { IS_IOS, SUPPORTED_ORIENTATIONS } from '@/config/device';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';
import { Modal } from '@/platform/Modal';
import { OnboardingItem } from './OnboardingItem';
import { OnboardingStartItem } from './OnboardingStartItem';
import type { OnboardingState, OnboardingStep } from './step';
import { useOnboardingActions } from './useOnboardingActions';

type OnboardingMainProps = {
  onboardingState: OnboardingState;
  setOnboardingState: (state: OnboardingState) => void;
  steps: OnboardingStep[];
  storageKey: string;
  analyticsLocation?: AnalyticsLocationsEnum;
};

export function OnboardingMain({ steps, ...options }: OnboardingMainProps) {
  const { onboardingState, totalSteps, ...actions } = useOnboardingActions({
    ...options,
    total: steps.length,
  });
  const { isVisible } = onboardingState;
  const step = isVisible ? steps[onboardingState.step] : undefined;
  // a double press on the last button would also press the content behind the tour
  const { isUp: isEnding, shield } = useDoublePressGuard(!isVisible);
  // the window would cover all screens, so it is hidden while another screen is open
  const isOnShow = useIsFocused();
  /** Ignores presses on children: a second press on a card that is fading out must not end the tour. */
  const pressOverlay = ({ target, currentTarget }: GestureResponderEvent) => {
    if (target === currentTarget) actions.handleSkipOnboarding();
  };

  return (
    <Modal
      aria-label={step?.title}
      transparent
      // targets are measured in the whole window, system bars included
      statusBarTranslucent
      navigationBarTranslucent
      visible={(isVisible || isEnding) && isOnShow}
      supportedOrientations={SUPPORTED_ORIENTATIONS}
      onRequestClose={actions.handleSkipOnboarding}
    >
      {!isVisible && <Shield {...shield} />}
      {isVisible && (
        <Overlay accessible={false} tabIndex={-1} onPress={pressOverlay}>
          {step?.isStartStep && <OnboardingStartItem step={step} actions={actions} />}
          {step && !step.isStartStep && (
            <OnboardingItem
              step={step}
              onboardingStep={onboardingState.step}
              totalSteps={totalSteps}
              {...actions}
            />
          )}
        </Overlay>
      )}
    </Modal>
  );
}

const Shield = styled.View`
  flex: 1;
`;

const Overlay = styled.Pressable`
  flex: 1;
  outline-style: solid;
  outline-width: 0;
  background-color: ${({ theme }) => (IS_IOS ? theme.colors.modalOverlay : theme.colors.overlay)};
`;
