import { Fragment, type ReactNode } from 'react';
import { useAuth } from '@/platform/account/auth';

/** Begins anew for another person: nobody saves what was typed for somebody else. */
export function OfPerson({ children }: { children: ReactNode }) {
  const { currentUser } = useAuth();

  return currentUser && <Fragment key={currentUser.id}>{children}</Fragment>;
}
