import type { ReactNode } from 'react';
import { useAuth } from '@/platform/account/auth';

/** No screen opens before it is known who is signed in. */
export const AuthLoadingProvider = ({ children }: { children: ReactNode }) =>
  useAuth().isInitialDataLoading ? null : children;
