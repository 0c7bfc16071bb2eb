import { useApolloClient } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { isRefusal } from '@/api/lostAnswers';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { useOneRequest } from '@/hooks/useOneRequest';
import { i18n } from '@/i18n/i18n';
import type { TextKey } from '@/i18n/textOf';
import { notePerson } from '@/platform/account/session';
import { showAlert } from '@/platform/alert';
import { type Payment, payOnce } from './payOnce';
import { refreshOffers, refreshWallet } from './refreshWallet';

type PaidStep<Answer> = Payment<Answer> & {
  /** Whoever has left the screen is told it in place of what follows. */
  news: TextKey;
  /** Events and what the cache doesn't learn by itself: runs wherever the seller is. No `answer` when it got lost. */
  onPaid?: (answer?: Answer) => void;
  /** How many screens close: this one, and those under it that led here. */
  screens?: number;
  /** Opens what follows, once they have closed. */
  next: () => void;
};

const tell = (news: TextKey) => showAlert(i18n.t(news), '', [{ text: 'OK' }]);

/**
 * One press, one payment: buying, changing or stopping a service.
 *
 * A paid screen takes its adverts by `useFlowAdverts`, reads them, their prices and the balance by `useMultiActionData`,
 * draws itself in a `PaidScreen` and ends by `pay`. A failure is told by an alert; a screen that has a line of its own
 * for it names itself by `place` and shows `failure`.
 */
export function usePayment(place?: string) {
  const { run, isRunning, failure } = useOneRequest(place);
  const client = useApolloClient();
  const leaveScreen = useLeaveScreen();
  const untold = useRef<TextKey | undefined>(undefined);

  // covered by another screen, this one can go without ever coming to the front again
  useEffect(
    () => () => {
      if (untold.current) tell(untold.current);
    },
    [],
  );

  const leadOn = ({ screens, next, news }: Pick<PaidStep<unknown>, 'screens' | 'next' | 'news'>) => {
    refreshWallet(client);
    untold.current = news;
    const isStillOpen = leaveScreen(() => {
      untold.current = undefined;
      next();
    }, screens);
    if (isStillOpen) return;
    tell(news);
    refreshOffers(client);
  };

  const pay = async <Answer>({ onPaid, screens, next, news, ...payment }: PaidStep<Answer>) => {
    const isAskerHere = notePerson();
    const outcome = await run(() =>
      payOnce({ ...payment, news }).catch((error) => {
        if (isRefusal(error)) refreshOffers(client);
        throw error;
      }),
    );
    if (!outcome || !isAskerHere()) return;
    try {
      onPaid?.(outcome.answer?.answer);
    } finally {
      // an event that fails mustn't keep the button there for a second payment
      leadOn({ screens, next, news });
    }
  };

  return { pay, isPaying: isRunning, failure };
}
