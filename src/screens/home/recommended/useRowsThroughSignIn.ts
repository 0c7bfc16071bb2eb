import { useReactiveVar } from '@apollo/client';
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { signInHeart } from '@/adverts/hearts/signInHeart';
import { useAuth } from '@/platform/account/auth';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { joinHomeRefresh } from '../refresh';

/** What was in sight when a heart led to the sign-in, until a refresh, another language or another person. */
export function useRowsThroughSignIn<Row>(rows: Row[]) {
  const { i18n } = useTranslation();
  const { currentUser } = useAuth();
  const heart = useReactiveVar(signInHeart);
  const [kept, setKept] = useState<Row[]>();
  const personId = currentUser?.id;
  const forget = useCallback(() => setKept(undefined), []);

  const keep = useEffectEvent(() => {
    if (rows.length) setKept(rows);
  });
  useEffect(() => {
    if (heart) keep();
  }, [heart]);

  useEffect(() => joinHomeRefresh({ refresh: async () => void forget() }), [forget]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was kept is in the former language
  useEffect(() => forget, [forget, i18n.language]);
  useEffect(() => (personId ? forget : undefined), [forget, personId]);

  return kept;
}
