import { useReactiveVar } from '@apollo/client';
import { useEffect, useState } from 'react';
import type { QueryField } from '@/api/client/changes';
import { useFreshAnswer } from '@/hooks/useFreshAnswer';
import { topUps } from './topUps';

type Options = { queryField: QueryField; skip?: boolean };

/**
 * Keeps the balance and prices of a paid screen up to date. `isOutdated` from a top-up until the next answer: the
 * screen must not ask for another top-up because of a stale balance.
 */
export function useFreshMoney<Answer>(send: () => Promise<Answer>, { queryField, skip = false }: Options) {
  const { count, isAwaited } = useReactiveVar(topUps);
  const [answeredCount, setAnsweredCount] = useState(count);

  const { refetch, refetchWithRetries } = useFreshAnswer(
    async () => {
      const before = topUps().count;
      const answer = await send();
      setAnsweredCount(before);
      return answer;
    },
    { queryField, skip, onEachReturn: true },
  );
  useEffect(() => {
    if (!skip && answeredCount !== count) refetchWithRetries();
  }, [skip, answeredCount, count, refetchWithRetries]);

  return { refetch, isOutdated: !skip && (isAwaited || answeredCount !== count) };
}
