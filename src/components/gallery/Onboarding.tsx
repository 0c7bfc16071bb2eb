/*
 * Plays an onboarding tour on demand: one start step with a picture and two buttons, then three
 * tooltips that all point at the same orange bar. Pressing the button clears the stored entry for
 * this tour and then raises a counter, which mounts a new Onboarding. Each tooltip step hands the
 * bar's ref to Highlight, which measures it and draws a copy over it with the tooltip below.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Onboarding } from '@/components/onboarding/Onboarding';
import type { HighlightProps, OnboardingStep } from '@/components/onboarding/step';
import { tooltipOnboardingArrowSize } from '@/components/onboarding/tooltipConstants';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useMeasureRef } from '@/hooks/useMeasureRef';
import { textOf } from '@/i18n/textOf';
import { phoneStorage } from '@/platform/storage';
import { Case } from './Case';

/**
 * Places the highlight from measured coordinates. With y 100 and height 40, the tooltip content
 * starts at 140 plus the arrow size, which leaves room for the arrow between the bar and the box.
 */
function Highlight({ targetRef, children }: HighlightProps) {
  const { x, y, width, height } = useMeasureRef(targetRef);
  // A height of 0 means there is no usable measurement yet. Drawing then would put the tooltip at
  // a wrong place.
  if (!height) return null;

  return (
    <>
      <Target style={{ position: 'absolute', left: x, top: y, width, height }} />
      <Beside style={{ top: y + height + tooltipOnboardingArrowSize }}>{children}</Beside>
    </>
  );
}

function Cases() {
  const { t, i18n } = useTranslation();
  const target = useRef<View>(null);
  // 0 means the tour has not been started and nothing is mounted. Any later value is also the key
  // of Onboarding, so a new number makes React discard the old tour with its state and mount a
  // fresh one.
  const [run, setRun] = useState(0);

  const start = async () => {
    // The key must match the screen and the additionalStorageKey given to Onboarding below. The
    // removal is awaited so that the entry is gone before the new tour mounts; if it rejects, the
    // counter stays and no tour starts.
    await phoneStorage.removeItem(`onboarding_${ScreenNamesEnum.HOME}gallery`);
    setRun(run + 1);
  };

  // Builds one tooltip step. The position only picks the translation keys, so 2 gives
  // onboarding_home_2_title and onboarding_home_2_description.
  const tooltip = (position: number, arrow: OnboardingStep['arrow']): OnboardingStep => ({
    title: textOf(t, `onboarding_home_${position}_title`),
    description: textOf(t, `onboarding_home_${position}_description`),
    HighlightComponent: Highlight,
    ref: target,
    arrow,
  });

  const steps: OnboardingStep[] = [
    {
      isStartStep: true,
      title: t('onboarding_home_0_title'),
      description: t('onboarding_home_0_description'),
      image: <Picture />,
      // Switches the language of the shared i18n instance, so the change reaches beyond this tour.
      changeLanguage: (language) => i18n.changeLanguage(language),
      buttons: [
        { title: t('onboarding_start_tutorial'), action: 'next', type: 'primary' },
        { title: t('onboarding_skip'), action: 'skip', type: 'simple' },
      ],
    },
    tooltip(1, { position: 'top', marginLeft: 20 }),
    tooltip(2, { position: 'top' }),
    tooltip(3, { position: 'top', marginRight: 15 }),
  ];

  return (
    <Case name="a tour of four steps">
      <Target ref={target} collapsable={false} />
      <Line>
        <SimpleButton
          type="primary"
          text={t('onboarding_start_tutorial')}
          onPress={start}
          testID="start-tour"
        />
      </Line>
      {run > 0 && (
        <Onboarding key={run} screen={ScreenNamesEnum.HOME} additionalStorageKey="gallery" steps={steps} />
      )}
    </Case>
  );
}

const Target = styled.View`
  height: 40px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.orange};
`;

const Picture = styled.View`
  flex: 1;
  border-radius: 80px;
  background-color: ${({ theme }) => theme.colors.blueM};
`;

const Beside = styled.View`
  position: absolute;
`;

const Line = styled.View`
  flex-direction: row;
  margin-top: 12px;
`;

export const entry = { title: 'Onboarding', Cases };
