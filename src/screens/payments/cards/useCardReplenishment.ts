/*
 * Holds the form of a top-up: the typed sum, the email for the receipt and whether a window is
 * open. Typed text goes through typedSum into sum, amount is derived from it, and onSubmit sends
 * amount and email on to the payment screen.
 */
import { useState } from 'react';
import { useWalletCash } from '@/account/useWalletCash';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { MIN_AMOUNT, typedSum } from './topUpAmount';

export function useCardReplenishment() {
  const { cardId = '', cardType = '', title } = useScreenParams(ScreenNamesEnum.CREDIT_CARD_REPLENISHMENT);
  const { currentUser } = useAuth();
  const wallet = useWalletCash();
  const [modalVisible, setModalVisible] = useState(false);
  const [sum, setSum] = useState(`${MIN_AMOUNT}`);
  const [transactionEmail, setTransactionEmail] = useState(currentUser?.email ?? '');
  // The sum stays text, so that "12." can be typed on to "12.5"; as a number it is 12 until then.
  const amount = Number(sum);

  return {
    wallet,
    modalVisible,
    setModalVisible,
    transactionEmail,
    setTransactionEmail,
    sum,
    amount,
    isEnough: amount >= MIN_AMOUNT,
    // The updater form gives typedSum the latest sum, which it returns for refused text.
    onChangeText: (text: string) => setSum((before) => typedSum(text, before)),
    onSubmit: () =>
      openRoute(ScreenNamesEnum.PLATON_WEB_SERVICE, {
        cardId,
        cardType,
        email: transactionEmail,
        cardAmount: amount,
        title,
      }),
  };
}
