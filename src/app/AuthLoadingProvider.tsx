import type { ReactNode } from 'react';
import { LoadingIndicator } from '@/components/LoadingIndicator';
import { useAuth } from '@/platform/account/auth';

/** No screen opens before it is known who is signed in. */
export function AuthLoadingProvider({ children }: { children: ReactNode }) {
  const { isInitialDataLoading } = useAuth();

  return isInitialDataLoading ? <LoadingIndicator size="small" /> : children;
}
