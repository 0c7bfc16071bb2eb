import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import styled, { css, useTheme } from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Body2, Subtitle1 } from '@/components/text/Typography';
import { Stepper } from './Stepper';
import { Surface } from './Surface';

type OnboardingTooltipProps = {
  title: string;
  description: string;
  currentStep?: number;
  totalSteps?: number;
  buttonTitle?: string;
  buttonAction?: () => void;
  closeAction?: () => void;
  /** "none" for a bubble without a target. */
  arrowPosition?: 'top' | 'bottom' | 'none';
  arrowMarginLeft?: number;
  arrowMarginRight?: number;
};

/** On lower screens a bubble of the usual size would cover its target. */
const LOW_SCREEN = 600;

export function OnboardingTooltip({
  title,
  description,
  currentStep,
  totalSteps,
  buttonTitle,
  buttonAction,
  closeAction,
  arrowPosition = 'bottom',
  arrowMarginLeft = 0,
  arrowMarginRight = 0,
}: OnboardingTooltipProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { width, height } = useWindowDimensions();
  const isLow = height < LOW_SCREEN;
  const gap = isLow ? 12 : 24;

  return (
    <Bubble
      entering={FadeIn.delay(450)}
      exiting={FadeOut}
      style={{ width: width - 32, paddingBottom: isLow ? 16 : 24 }}
    >
      <Surface>
        {closeAction && (
          <CloseButton $isBesideTitle={isLow} aria-label={t('close')} hitSlop={16} onPress={closeAction}>
            <Icon name="close" size={16} color={colors.labelColor3} />
          </CloseButton>
        )}
        <Title weight="bold">{title}</Title>
        <Description>{description}</Description>
        {!!currentStep && !!totalSteps && (
          <Stepper onboardingStep={currentStep} totalSteps={totalSteps} mt={gap} />
        )}
        {buttonAction && buttonTitle && (
          <ButtonBox style={{ marginTop: gap }}>
            <SimpleButton type="primary" text={buttonTitle} onPress={buttonAction} />
          </ButtonBox>
        )}
      </Surface>
      {arrowPosition !== 'none' && (
        <Arrow
          $position={arrowPosition}
          $left={arrowMarginLeft}
          $right={arrowMarginLeft ? 0 : arrowMarginRight}
        />
      )}
    </Bubble>
  );
}

const Bubble = styled(Animated.View)`
  margin: 0 16px;
  padding: 16px 16px 0;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.background2};
`;

const CloseButton = styled(Pressable)<{ $isBesideTitle: boolean }>`
  align-self: flex-end;
  ${({ $isBesideTitle }) => ($isBesideTitle ? 'position: absolute; z-index: 1;' : '')}
`;

const Title = styled(Subtitle1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Description = styled(Body2)`
  margin-top: 8px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const ButtonBox = styled.View`
  flex-direction: row;
  height: 40px;
`;

const arrowPlace = ({ $left, $right }: { $left: number; $right: number }) => {
  if ($left) return `left: ${$left}px; margin: 0 10px;`;
  if ($right) return `right: ${$right}px; margin: 0 10px;`;
  // centres the arrow's tip
  return 'left: 49%; margin-left: -10px;';
};

const Arrow = styled.View<{ $position: 'top' | 'bottom'; $left: number; $right: number }>`
  position: absolute;
  width: 10px;
  height: 10px;
  border: 0 solid transparent;
  border-left-width: 10px;
  border-right-width: 10px;
  ${arrowPlace}
  ${({ $position }) =>
    $position === 'top'
      ? css`
          top: -10px;
          border-bottom-width: 10px;
          border-bottom-color: ${({ theme }) => theme.colors.background2};
        `
      : css`
          bottom: -10px;
          border-top-width: 10px;
          border-top-color: ${({ theme }) => theme.colors.background2};
        `}
`;
