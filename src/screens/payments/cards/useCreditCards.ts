/*
 * Loads the user's saved cards, keeps the selection, deletes cards and opens the top-up. The list
 * comes from the query's answer, and a deletion changes that cached answer, so the rows, the
 * selection and the stored count follow from it. The stored count is read at the next start to
 * reserve room while the list loads. Both ways to a top-up pass the check for a blocked account.
 */
import { useMutation, useQuery } from '@apollo/client';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { alertBlockedAccount, isBlockedAccount } from '@/account/alertBlockedAccount';
import { emptyAnswerError } from '@/api/failures';
import { DELETE_USER_CREDIT_CARD, GET_USER_CARDS } from '@/api/rest/wallet';
import { HostsName } from '@/config/backends';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useFreshAnswer } from '@/hooks/useFreshAnswer';
import { useOneRequest } from '@/hooks/useOneRequest';
import { announceDone } from '@/i18n/announceDone';
import { useAuth } from '@/platform/account/auth';
import { currentUserId, userStorage } from '@/platform/account/userScope';
import { showAlert } from '@/platform/alert';
import { openRoute } from '@/routes/openRoute';

const context = { host: HostsName.zidaveZa };

const savedCount = userStorage('savedCardCount');

/** How many cards the user had last time: their rows are as high while the list loads. */
function useExpectedCards(loadedCount: number | undefined) {
  // Fixed at the first render, so a count is stored for the user it was read for, even if the
  // account changes meanwhile.
  const [userId] = useState(currentUserId);
  const [expected, setExpected] = useState(1);

  useEffect(() => {
    savedCount.read(userId).then((count) => {
      if (typeof count === 'number') setExpected(count);
    });
  }, [userId]);

  // 0 is stored too; only a list that isn't loaded yet is left out. A failed write is ignored, as
  // it just costs a wrong height next time.
  useEffect(() => {
    if (loadedCount !== undefined) savedCount.write(loadedCount, userId).catch(() => {});
  }, [loadedCount, userId]);

  return expected;
}

export function useCreditCards() {
  const { t } = useTranslation();
  const { currentUser } = useAuth();
  const [selectedId, setSelectedId] = useState('');
  const [isRefreshing, setIsRefreshing] = useState(false);

  const { data, loading, error, refetch, observable, updateQuery } = useQuery(GET_USER_CARDS, {
    variables: { input: { id: currentUser?.id ?? '' } },
    fetchPolicy: 'network-only',
    skip: !currentUser,
    context: { ...context, needs: 'getPaymentTokens' },
  });
  const cards = data?.getPaymentTokens?.tokens ?? [];
  // Passes undefined before the first answer. The plain length would be 0 then and would
  // overwrite, say, a stored 3.
  const expectedCards = useExpectedCards(data && cards.length);
  // the selected card may have been deleted
  const selected = cards.find(({ id }) => id === selectedId);

  // after a failure the rows stay
  const { refetchWithRetries } = useFreshAnswer(refetch, {
    queryField: 'getPaymentTokens',
    onEachReturn: true,
    skip: !currentUser,
  });

  const [deleteCard] = useMutation(DELETE_USER_CREDIT_CARD, { context });
  const { run } = useOneRequest();

  const remove = async (cardId: string) => {
    // An answer without success is thrown as an error, so that it isn't taken for a deletion.
    const request = async () => {
      const answer = await deleteCard({ variables: { input: cardId } });
      if (!answer.data?.deleteCardToken?.success) throw emptyAnswerError();
      return answer;
    };
    // Asks the query for its current result, since cards still holds the list from the render in
    // which the removal began. A missing list proves nothing, so it doesn't count as done.
    const isDone = () => {
      const left = observable.getCurrentResult().data?.getPaymentTokens?.tokens;
      return !!left && !left.some(({ id }) => id === cardId);
    };
    const outcome = await run(request, { check: { refresh: refetchWithRetries, isDone } });
    // updates the list here, since a failed reload would leave the deleted card in it
    if (outcome) {
      announceDone('deleted');
      updateQuery(({ getPaymentTokens: cached }) => ({
        getPaymentTokens: cached && {
          ...cached,
          tokens: cached.tokens?.filter(({ id }) => id !== cardId) ?? null,
        },
      }));
    }
  };

  const openTopUp = (params: { cardId?: string; cardType?: string; title: string }) => {
    if (isBlockedAccount(currentUser)) alertBlockedAccount();
    else openRoute(ScreenNamesEnum.CREDIT_CARD_REPLENISHMENT, params);
  };

  return {
    cards,
    isLoading: loading && !data,
    expectedCards,
    /** Why the cards couldn't be loaded. */
    failure: data ? undefined : error,
    retry: refetch,
    selectedId: selected?.id,
    // Another press on the selected card clears the selection.
    toggle: (id: string) => setSelectedId((current) => (current === id ? '' : id)),
    askToRemove: (id: string) =>
      showAlert(t('warning'), t('accept_card_removal'), [
        { text: 'Ok', onPress: () => remove(id) },
        { text: t('cancel'), style: 'cancel' },
      ]),
    isRefreshing,
    // Needs its own flag, because isLoading stays false once there is data.
    refresh: async () => {
      setIsRefreshing(true);
      await refetchWithRetries();
      setIsRefreshing(false);
    },
    // Without a cardId the payment address is made for a new card.
    addCard: () => openTopUp({ title: 'add_card' }),
    replenish: () =>
      selected &&
      openTopUp({ cardId: selected.id, cardType: selected.type ?? '', title: 'replenish_account' }),
  };
}
