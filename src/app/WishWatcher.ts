import { useApolloClient } from '@apollo/client';
import { useEffect } from 'react';
import { openBook } from '@/paidServices/wishes/book';
import { useAuth } from '@/platform/account/auth';

/** Finds out what became of the payments that were on their way when the app was closed. */
export function WishWatcher() {
  const client = useApolloClient();
  const personId = useAuth().currentUser?.id;

  useEffect(() => {
    if (personId) openBook(client);
  }, [client, personId]);

  return null;
}
