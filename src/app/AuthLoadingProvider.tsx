import type { ReactNode } from 'react';
import { useTheme } from 'styled-components/native';
import { LoadingIndicator } from '@/components/LoadingIndicator';
import { useAuth } from '@/platform/account/auth';

/** No screen opens before it is known who is signed in. */
export function AuthLoadingProvider({ children }: { children: ReactNode }) {
  const { isInitialDataLoading } = useAuth();
  const { colors } = useTheme();

  if (!isInitialDataLoading) return children;
  return <LoadingIndicator size="small" style={{ backgroundColor: colors.pageBackground }} />;
}
