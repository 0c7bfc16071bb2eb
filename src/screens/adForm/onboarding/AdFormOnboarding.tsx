/*
 * Measures the language field once, shortly after the form opens, and shows a single onboarding
 * step pointing at it if its top edge lies within the window. The same ref serves the measurement
 * here and the highlight that MultiLangField draws, so both follow one view. A field that is off
 * screen at that moment gets no step later, because scrolling does not repeat the check.
 */
import { type RefObject, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions, type View } from 'react-native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { Onboarding } from '@/components/onboarding/Onboarding';
import type { OnboardingStep } from '@/components/onboarding/step';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { MultiLangField } from './MultiLangField';

type Props = { multiLangFieldRef: RefObject<View | null> };

/** Milliseconds until the form's layout is final. */
const LAYOUT_DELAY = 200;

/** Shows once that texts can be written in two languages, if the language tabs are visible when the form opens. */
export function AdFormOnboarding({ multiLangFieldRef }: Props) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const [isShown, setIsShown] = useState(false);

  // The position counts from the top of the window: with a height of 800, y = 900 keeps the step
  // hidden. Without a mounted view nothing is measured and isShown stays false.
  const showIfVisible = useEffectEvent(() =>
    multiLangFieldRef.current?.measureInWindow((_, y) => setIsShown(y > 0 && y < height)),
  );
  useEffect(() => {
    const timer = setTimeout(showIfVisible, LAYOUT_DELAY);
    // Without this, a form closed within the delay would still be measured.
    return () => clearTimeout(timer);
  }, []);

  if (!isShown) return null;
  const step: OnboardingStep = {
    title: t('onboarding_adForm_1_title'),
    description: t('onboarding_adForm_1_description'),
    HighlightComponent: MultiLangField,
    ref: multiLangFieldRef,
    arrow: { position: 'top', marginRight: 60 },
    buttons: [{ title: t('get_it'), action: 'next', type: 'primary' }],
  };
  return (
    <Onboarding
      screen={ScreenNamesEnum.AD_FORM_ALL_STEPS}
      steps={[step]}
      analyticsLocation={AnalyticsLocationsEnum.AD_CREATION}
    />
  );
}
