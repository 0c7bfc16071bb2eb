/*
 * Draws the opening card of a tour from one step object: picture, title, description, then a row
 * per button. The component holds no state of its own; a press goes through run, which turns the
 * button's action into a call of handleNextStep or handleSkipOnboarding, and the caller decides
 * what is shown next. The language choice hangs on the first button, so a step without buttons
 * doesn't show it.
 */
import { Fragment } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { columnStyle } from '@/components/screen/Column';
import { Body1, Subtitle1 } from '@/components/text/Typography';
import { OnboardingChangeLanguage } from './OnboardingChangeLanguage';
import { Surface } from './Surface';
import type { OnboardingButton, OnboardingStep } from './step';

type OnboardingStartItemProps = {
  step: OnboardingStep;
  actions: { handleNextStep: () => void; handleSkipOnboarding: () => void };
};

/** In landscape the picture would push the buttons off the screen. */
const LOW_WINDOW = 480;
/**
 * Smallest space under the buttons. A larger bottom inset replaces it instead of adding to it: an
 * inset of 34 gives 40, one of 48 gives 48.
 */
const FOOT = 40;

export function OnboardingStartItem({ step, actions }: OnboardingStartItemProps) {
  const { image, title, description, buttons = [], changeLanguage } = step;
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();

  // A function is called and the tour then moves on at once, without waiting for a promise it may
  // return. 'next' only moves on, and 'skip' returns early so that handleNextStep doesn't run as
  // well.
  const run = (action: OnboardingButton['action']) => {
    if (typeof action === 'function') action();
    else if (action !== 'next') return actions.handleSkipOnboarding();
    actions.handleNextStep();
  };

  return (
    <Panel
      entering={FadeIn}
      exiting={FadeOut}
      testID="onboarding-start"
      style={{ paddingBottom: Math.max(FOOT, bottom) }}
    >
      {/* the window may be lower than the card, even without the picture */}
      <ScrollView bounces={false} contentContainerStyle={columnStyle}>
        <Surface>
          {image && height >= LOW_WINDOW && <Picture>{image}</Picture>}
          <Title weight="bold">{title}</Title>
          <Description>{description}</Description>
          {buttons.map((button, position) => (
            <Fragment key={button.title}>
              <ButtonBox>
                <SimpleButton
                  testID="onboarding-start-button"
                  type={button.type}
                  text={button.title}
                  onPress={() => run(button.action)}
                />
              </ButtonBox>
              {position === 0 && changeLanguage && (
                <OnboardingChangeLanguage changeLanguage={changeLanguage} />
              )}
            </Fragment>
          ))}
        </Surface>
      </ScrollView>
    </Panel>
  );
}

/**
 * Grows upwards from the bottom edge with its content. max-height stops it at its parent's height,
 * and from there the ScrollView inside scrolls.
 */
const Panel = styled(Animated.View)`
  position: absolute;
  bottom: 0;
  width: 100%;
  max-height: 100%;
  padding: 0 12px;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  background-color: ${({ theme }) => theme.colors.background2};
`;

const Picture = styled.View`
  align-self: center;
  width: 160px;
  height: 160px;
  margin-top: 32px;
`;

const Title = styled(Subtitle1)`
  margin-top: 32px;
  padding: 0 32px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Description = styled(Body1)`
  margin-top: 16px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const ButtonBox = styled.View`
  flex-direction: row;
  height: 40px;
  margin-top: 16px;
`;
