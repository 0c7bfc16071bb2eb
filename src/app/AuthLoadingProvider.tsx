import { type ReactNode, useEffect } from 'react';
import { useAuth } from '@/platform/account/auth';
import { endStartPicture } from '@/platform/startPicture';

/** No screen opens before it is known who is signed in. */
export function AuthLoadingProvider({ children }: { children: ReactNode }) {
  const { isInitialDataLoading } = useAuth();

  useEffect(() => {
    if (!isInitialDataLoading) endStartPicture();
  }, [isInitialDataLoading]);

  return isInitialDataLoading ? null : children;
}
