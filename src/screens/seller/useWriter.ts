import { useState } from 'react';
import { useAuth } from '@/platform/account/auth';

/** The id of the user whose drafts this page shows. It stays after a sign-out, so that the same user can go on later. */
export function useWriter() {
  const personId = useAuth().currentUser?.id;
  const [writer, setWriter] = useState(personId);
  if (personId && personId !== writer) setWriter(personId);
  return writer;
}
