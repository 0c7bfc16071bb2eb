import { type ReactNode, useEffect } from 'react';
import { useAuth } from '@/platform/account/auth';
import { hideSplashScreen } from '@/platform/splashScreen';

/** No screen opens before it is known who is signed in. */
export function AuthLoadingProvider({ children }: { children: ReactNode }) {
  const { isInitialDataLoading } = useAuth();

  useEffect(() => {
    if (!isInitialDataLoading) hideSplashScreen();
  }, [isInitialDataLoading]);

  return isInitialDataLoading ? null : children;
}
