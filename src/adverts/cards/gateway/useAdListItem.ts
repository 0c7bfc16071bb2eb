/*
 * Turns one advert into the values and press handlers that a card renders, for lists that may
 * reuse the same row for different adverts. A press on the card runs the list's own handler,
 * reports the click token if there is one and then opens the advert page. A press on the heart
 * goes through a time guard, which a ref keeps together with the advert's id, before the favourite
 * change is sent. The returned object carries the display data, the chosen corner button and these
 * handlers.
 */
import { useMemo, useRef } from 'react';
import { useFavoriteStatus } from '@/adverts/favorites/useFavoriteStatus';
import { useHandleFavorites } from '@/adverts/favorites/useHandleFavorites';
import { addAnalyticsEvent } from '@/analytics/analytics';
import {
  AnalyticsEventsEnum,
  type AnalyticsItemListNameEnum,
  AnalyticsLocationsEnum,
} from '@/analytics/events';
import { Ad_State } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { readTexts } from '@/graphql/featureValues';
import { useAuth } from '@/platform/account/auth';
import { openRoute, pushRoute } from '@/routes/openRoute';
import type { CardAdvert } from './cardAdvert';
import { findBusinessLabel } from './findBusinessLabel';
import { findSecondRow } from './findSecondRow';

export type CardType = 'horizontal' | 'vertical';

export type AdListItemProps = {
  ad: CardAdvert;
  cardType: CardType;
  /**
   * Only "booster" is told apart here; "recommended", "simple" and a missing value behave alike.
   */
  adType?: 'booster' | 'recommended' | 'simple';
  /** Registers the press of a promoted or recommended advert. */
  clickToken?: string | null;
  /** "push" opens one more advert page on top of an open one. */
  customNavType?: 'navigate' | 'push';
  analyticsLocation?: AnalyticsLocationsEnum | AnalyticsItemListNameEnum;
  index?: number;
  iconType?: 'favorite' | 'settings' | 'empty';
  handlePressOnAd?: () => void;
  handleLongPressOnAd?: () => void;
  handlePressOnActionButton?: () => void;
};

// a lost click report doesn't matter to the user
const clickOptions = { onError: () => {} };

/** Milliseconds after which a heart can be pressed again, even if its request is still pending. */
const HEART_TIMEOUT = 10_000;

/**
 * The rest object keeps the list's handlers under their own names, so the local functions of the
 * same name can wrap them instead of replacing them.
 */
export function useAdListItem({
  ad,
  adType,
  clickToken,
  customNavType = 'navigate',
  analyticsLocation,
  index,
  iconType = 'favorite',
  handleLongPressOnAd,
  ...listHandlers
}: Omit<AdListItemProps, 'cardType'>) {
  const { id } = ad;
  const { isLogined } = useAuth();
  const isFavorite = useFavoriteStatus(id);
  const { handleFavoriteStatus, upsert, delete: removal } = useHandleFavorites();
  const { mutate: registerBoosterClick } = api.boosters.RegisterBoosterClick(clickOptions);
  const { mutate: registerRecommendedClick } = api.recommendations.RegisterRecommendedClick(clickOptions);
  // lists reuse a row for another advert while the previous advert's request is still pending
  const lastToggle = useRef({ id: '', time: 0 });

  const images = readTexts(ad.images?.value);
  const isBooster = adType === 'booster';
  // Recomputed when the advert object itself changes, so an advert that is mutated in place would
  // keep its old second row and labels.
  const blocks = useMemo(
    () => ({
      secondRow: findSecondRow(ad),
      businessLabels: isBooster ? [] : findBusinessLabel(ad),
    }),
    [ad, isBooster],
  );

  // A booster press is counted for everyone, in analytics and by mutation. Any other token is sent
  // only for a signed-in user and is dropped otherwise.
  const registerClick = (token: string) => {
    const variables = { input: { token } };
    if (isBooster) {
      addAnalyticsEvent(AnalyticsEventsEnum.BOOSTER_AD_CLICK, {
        location: analyticsLocation ?? AnalyticsLocationsEnum.ADS_LIST,
        ad_id: id,
      });
      registerBoosterClick({ variables });
    } else if (isLogined) {
      registerRecommendedClick({ variables });
    }
  };

  const handlePressOnAd = () => {
    listHandlers.handlePressOnAd?.();
    if (clickToken) registerClick(clickToken);
    const params = { id, analyticsLocation, images, index };
    if (customNavType === 'push') pushRoute(ScreenNamesEnum.SUBCATEGORY_AD, params);
    else openRoute(ScreenNamesEnum.SUBCATEGORY_AD, params);
  };

  // The loading flags belong to the row, not to one advert, so the id is compared too: a request
  // for the previous advert must not lock the heart of the next.
  const isHeartPending = lastToggle.current.id === id && (upsert.loading || removal.loading);

  const toggleFavorite = () => {
    // With a request pending since 0 s, a press at 4 s is ignored, while one at 10 s passes
    // because 10000 < 10000 is false. An ignored press doesn't reach the list's handler either.
    if (isHeartPending && Date.now() - lastToggle.current.time < HEART_TIMEOUT) return;
    lastToggle.current = { id, time: Date.now() };
    handleFavoriteStatus({ id, isFavorite, analyticsLocation });
    listHandlers.handlePressOnActionButton?.();
  };

  const actionButtons = {
    favorite: {
      type: 'favorite',
      isActive: isFavorite,
      activeColor: 'orange',
      action: toggleFavorite,
    },
    settings: {
      type: 'settings',
      isActive: false,
      activeColor: 'orange',
      action: toggleFavorite,
    },
    empty: { type: 'empty', isActive: false, activeColor: '', action: () => {} },
  } as const;

  // The combined animationAndFrame switches on both flags. An advert without a state counts as
  // available; one with a state must be public and not expired.
  return {
    ad,
    images,
    title: ad.title,
    price: ad.price,
    date: ad.reseted,
    isBooster,
    ...blocks,
    adActionButton: actionButtons[iconType],
    isFrameActive: !!(ad.frame?.enable || ad.animationAndFrame?.enable),
    isAnimationActive: !!(ad.animation?.enable || ad.animationAndFrame?.enable),
    isAvailable: !ad.state || (ad.state === Ad_State.AdStatePublic && !ad.isExpired),
    // no default for the long press: it would swallow slow presses
    actions: { handlePressOnAd, handleLongPressOnAd },
  };
}

export type AdProps = ReturnType<typeof useAdListItem>;
