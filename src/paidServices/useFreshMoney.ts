import { useReactiveVar } from '@apollo/client';
import { useEffect, useState } from 'react';
import type { QueryField } from '@/api/client/changes';
import { useFreshAnswer } from '@/hooks/useFreshAnswer';
import { topUps } from './topUps';

type Options = { queryField: QueryField; skip?: boolean };

/**
 * Keeps a paid screen's answer about money fresh. `isOld` from a card's payment until the next answer: the wallet is no
 * longer as empty as it looks, and nobody may be invited to pay by card again.
 */
export function useFreshMoney<Answer>(send: () => Promise<Answer>, { queryField, skip = false }: Options) {
  const { count, isAwaited } = useReactiveVar(topUps);
  const [known, setKnown] = useState(count);

  const { ask, askAnew } = useFreshAnswer(
    async () => {
      const before = topUps().count;
      const answer = await send();
      setKnown(before);
      return answer;
    },
    { queryField, skip, onEachReturn: true },
  );
  useEffect(() => {
    if (!skip && known !== count) askAnew();
  }, [skip, known, count, askAnew]);

  return { refetch: ask, isOld: !skip && (isAwaited || known !== count) };
}
