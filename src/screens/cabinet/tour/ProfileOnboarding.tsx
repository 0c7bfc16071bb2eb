/*
 * Chooses the onboarding steps by sign-in state and passes them to the shared Onboarding
 * component. Each step joins translated texts with a highlight component and the ref of the row it
 * covers. The scroll view's ref travels through ScrollContext, so the highlights can scroll the
 * list without receiving it as a prop.
 */
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import type { ScrollView, View } from 'react-native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { Onboarding } from '@/components/onboarding/Onboarding';
import type { OnboardingStep } from '@/components/onboarding/step';
import { ScreenNamesEnum } from '@/config/screenNames';
import { textOf } from '@/i18n/textOf';
import { useAuth } from '@/platform/account/auth';
import { Business, MyAdsItem, MyFavourites, UnathorizedItem } from './highlights';
import { ScrollContext } from './useScrollToRow';

type Refs = Record<'ads' | 'favorites' | 'business' | 'auth', RefObject<View | null>> & {
  scroll: RefObject<ScrollView | null>;
};

/** Explains the cabinet once to users, and invites visitors to sign in. */
export function ProfileOnboarding({ refs }: { refs: Refs }) {
  // The key makes a sign-in or sign-out mount a fresh Onboarding, so no step index carries over
  // between the two lists. The storage key differs too, _auth_true against _auth_false.
  const { isLogined } = useAuth();
  const steps = useSteps(refs);

  return (
    <ScrollContext value={refs.scroll}>
      <Onboarding
        key={String(isLogined)}
        screen={ScreenNamesEnum.PROFILE}
        steps={isLogined ? steps.signedIn : steps.signedOut}
        additionalStorageKey={`_auth_${isLogined}`}
        scrollRef={refs.scroll}
        analyticsLocation={isLogined ? AnalyticsLocationsEnum.CABINET : undefined}
      />
    </ScrollContext>
  );
}

function useSteps(refs: Refs) {
  const { t } = useTranslation();
  // The name only selects the texts: 3 gives onboarding_profile_3_title and
  // onboarding_profile_3_description. The details are spread last and could override either.
  const step = (name: string | number, details: Partial<OnboardingStep>): OnboardingStep => ({
    title: textOf(t, `onboarding_profile_${name}_title`),
    description: textOf(t, `onboarding_profile_${name}_description`),
    ...details,
  });

  // The order shown is the order of the array, not the numbers, which skip 2. Each arrow must face
  // its row: 'top' belongs to a highlight with isBubbleBelow, 'bottom' to one whose tooltip stands
  // above.
  return {
    signedIn: [
      step(0, {
        isStartStep: true,
        buttons: [
          { title: t('more_about_cabinet'), type: 'primary', action: 'next' },
          { title: t('onboarding_skip'), type: 'simple', action: 'skip' },
        ],
      }),
      step(1, { HighlightComponent: MyAdsItem, ref: refs.ads, arrow: { position: 'top' } }),
      step(3, { HighlightComponent: MyFavourites, ref: refs.favorites, arrow: { position: 'bottom' } }),
      step(4, { HighlightComponent: Business, ref: refs.business, arrow: { position: 'bottom' } }),
    ],
    signedOut: [
      step('unauthorized', {
        HighlightComponent: UnathorizedItem,
        ref: refs.auth,
        arrow: { position: 'bottom' },
        noDefaultButton: true,
      }),
    ],
  };
}
