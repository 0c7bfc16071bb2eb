import { useState } from 'react';
import { useAuth } from '@/platform/account/auth';

/** Who writes on this page: whoever signs in again after an ended session goes on where they were. */
export function useWriter() {
  const personId = useAuth().currentUser?.id;
  const [writer, setWriter] = useState(personId);
  if (personId && personId !== writer) setWriter(personId);
  return writer;
}
