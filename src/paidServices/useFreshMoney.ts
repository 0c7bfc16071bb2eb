import { useReactiveVar } from '@apollo/client';
import { useEffect, useState } from 'react';
import { useFolded } from '@/hooks/useFolded';
import { useFreshAnswer } from '@/hooks/useFreshAnswer';
import { topUps } from './topUps';

/**
 * Keeps a paid screen's answer about money fresh. `isOld` from a card's payment until the next answer: the wallet is no
 * longer as empty as it looks, and nobody may be invited to pay by card again.
 */
export function useFreshMoney<Answer>(ask: () => Promise<Answer>, { skip = false } = {}) {
  const { count, isAwaited } = useReactiveVar(topUps);
  const [known, setKnown] = useState(count);

  const refetch = async () => {
    const before = topUps().count;
    const answer = await ask();
    setKnown(before);
    return answer;
  };
  const refetchFolded = useFolded(refetch);
  useFreshAnswer(refetch, { skip, onEachReturn: true });
  useEffect(() => {
    if (!skip && known !== count) refetchFolded();
  }, [skip, known, count, refetchFolded]);

  return { refetch, isOld: !skip && (isAwaited || known !== count) };
}
