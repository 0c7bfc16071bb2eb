/*
 * Builds the steps of the home page's tour and hands them to Onboarding. Each step after the first
 * pairs a component that redraws a part of the page with the ref of the view it has to measure.
 * Those components draw nothing until the measuring succeeds, so the refs have to be attached to
 * mounted views.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useContext, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions, type View } from 'react-native';
import { useChangeLanguage } from '@/account/useChangeLanguage';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { Onboarding } from '@/components/onboarding/Onboarding';
import type { OnboardingStep } from '@/components/onboarding/step';
import { ScreenNamesEnum } from '@/config/screenNames';
import { textOf } from '@/i18n/textOf';
import { Onboarding_Home } from '@/illustrations/OnboardingHome';
import { BottomBarPositionContext } from '@/state/contexts';
import type { FeedRow } from '../infinity/feedRows';
import { AllCategories } from './AllCategories';
import { CategoriesItem } from './CategoriesItem';
import { CreateAd } from './CreateAd';
import { PersonalCabinet } from './PersonalCabinet';
import { Search } from './Search';

type OnboardingHomeProps = {
  categoriesRef: RefObject<View | null>;
  searchRef: RefObject<View | null>;
  scrollRef: RefObject<FlashListRef<FeedRow> | null>;
};

export function OnboardingHome({ categoriesRef, searchRef, scrollRef }: OnboardingHomeProps) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const changeLanguage = useChangeLanguage();
  const bottomBarRef = useContext(BottomBarPositionContext) ?? undefined;
  // Gives the list the scrollTo method that Onboarding is handed; whatever the arguments, it goes
  // to the top. The list is looked up at the call, so it may be mounted later than the tour.
  const page = useRef({ scrollTo: () => scrollRef.current?.scrollToTop({ animated: true }) });

  // The number picks the text keys and is not the step's position: 5 reads
  // onboarding_home_5_title, though that step is the fifth after the start and 4 is not used.
  const highlight = (texts: number, step: Partial<OnboardingStep>): OnboardingStep => ({
    title: textOf(t, `onboarding_home_${texts}_title`),
    description: textOf(t, `onboarding_home_${texts}_description`),
    ...step,
  });

  // The array holds the steps in order. The first arrow's right margin never falls below 15: a
  // width of 400 gives 20, while 320 would give 10 and is raised to 15.
  const steps: OnboardingStep[] = [
    highlight(0, {
      isStartStep: true,
      image: <Onboarding_Home />,
      changeLanguage,
      buttons: [
        { title: t('onboarding_start_tutorial'), type: 'primary', action: 'next' },
        { title: t('onboarding_skip'), type: 'simple', action: 'skip' },
      ],
    }),
    highlight(1, {
      HighlightComponent: PersonalCabinet,
      ref: bottomBarRef,
      // the tabs share the width of the screen
      arrow: { position: 'bottom', marginRight: Math.max(15, width / 8 - 30) },
    }),
    highlight(2, {
      HighlightComponent: CategoriesItem,
      ref: categoriesRef,
      arrow: { position: 'top', marginLeft: 20 },
    }),
    highlight(3, {
      HighlightComponent: AllCategories,
      ref: categoriesRef,
      arrow: { position: 'top', marginLeft: 10 },
    }),
    highlight(5, {
      HighlightComponent: Search,
      ref: searchRef,
      arrow: { position: 'top', marginLeft: 80 },
    }),
    highlight(6, { HighlightComponent: CreateAd, ref: bottomBarRef }),
  ];

  return (
    <Onboarding
      screen={ScreenNamesEnum.HOME}
      steps={steps}
      scrollRef={page}
      analyticsLocation={AnalyticsLocationsEnum.MAIN}
    />
  );
}
