/*
 * Prepares the address of the payment page and ends the top-up when the page is left. finish notes
 * the success in a ref and opens the success page; the effect's cleanup hands that note to
 * endTopUp, together with the token and the result of sameUserCheck from the first render. On the
 * success page, onCompleted closes the screens of the top-up.
 */
import { useApolloClient } from '@apollo/client';
import { useFeatureValue } from '@growthbook/growthbook-react';
import { useContext, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { GrowthbookFeatureName } from '@/analytics/growthbook';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { endTopUp } from '@/paidServices/topUps';
import { useAuth } from '@/platform/account/auth';
import { sameUserCheck } from '@/platform/account/session';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { UserPreferenciesContext } from '@/state/contexts';
import { closeTopUp } from './closeTopUp';
import { paymentAddress } from './paymentPage';
import { MIN_AMOUNT } from './topUpAmount';

export function usePlatonWebService() {
  const {
    cardId = '',
    cardType = '',
    email = '',
    cardAmount = MIN_AMOUNT,
    title = 'replenish_account',
  } = useScreenParams(ScreenNamesEnum.PLATON_WEB_SERVICE);
  const { language: lang } = useTranslation().i18n;
  const { isDarkMode: isDark } = useContext(UserPreferenciesContext);
  const isPaynetOn = useFeatureValue<boolean>(GrowthbookFeatureName.paynet, false);
  const token = useAuth().currentUser?.token ?? '';
  const leaveScreen = useLeaveScreen();

  // a changed address would reload the page, maybe during the payment
  const [address] = useState(() =>
    paymentAddress({ cardId, cardType, cardAmount, email, lang, token, isDark, isPaynetOn }),
  );

  const client = useApolloClient();
  // A ref and not state: the cleanup has to read the value at the time it runs, not the one from
  // the render that set up the effect.
  const isPaid = useRef(false);
  const [isPayerHere] = useState(sameUserCheck);
  // Work in the cleanup also covers a user who goes back without paying; isPaid is then still
  // false.
  useEffect(
    () => () => {
      endTopUp(client, { token, isPaid: isPaid.current, isPayerHere });
    },
    [client, token, isPayerHere],
  );

  // The ref is set first, because leaving the screen may run the cleanup that reads it.
  const finish = () => {
    isPaid.current = true;
    leaveScreen(() =>
      openRoute(ScreenNamesEnum.SUCCESS_PAGE, {
        headerTitle: 'confirm',
        pageTitle: 'thanks',
        type: 'success',
        noBack: false,
        pageDescription: 'card_replenished',
        buttonText: 'wallet',
        cardAmount,
        onCompleted: closeTopUp,
      }),
    );
  };

  return { title, address, finish };
}
