import { useReactiveVar } from '@apollo/client';
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { favoriteAwaitingSignIn } from '@/adverts/favorites/favoriteAwaitingSignIn';
import { useAuth } from '@/platform/account/auth';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { joinHomeRefresh } from '../refresh';

/** Keeps the rows on screen when a favourite button opens the sign-in, until a refresh or a change of language or user. */
export function useRowsDuringSignIn<Row>(rows: Row[]) {
  const { i18n } = useTranslation();
  const { currentUser } = useAuth();
  const heart = useReactiveVar(favoriteAwaitingSignIn);
  const [kept, setKept] = useState<Row[]>();
  const userId = currentUser?.id;
  const forget = useCallback(() => setKept(undefined), []);

  const keep = useEffectEvent(() => {
    if (rows.length) setKept(rows);
  });
  useEffect(() => {
    if (heart) keep();
  }, [heart]);

  useEffect(() => joinHomeRefresh({ refresh: async () => void forget() }), [forget]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the kept rows are in the previous language
  useEffect(() => forget, [forget, i18n.language]);
  useEffect(() => (userId ? forget : undefined), [forget, userId]);

  return kept;
}
