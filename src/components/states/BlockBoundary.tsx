import type { ReactNode } from 'react';
import { ErrorBoundary } from './ErrorBoundary';
import { FailedBlock } from './FailedBlock';
import { useRetryWithNewData } from './useRetryWithNewData';

/** Round each block of a page, so that the others stay when it fails. */
export const BlockBoundary = ({ place, children }: { place: string; children: ReactNode }) => (
  <ErrorBoundary place={place} Failure={BlockFailure}>
    {children}
  </ErrorBoundary>
);

const BlockFailure = ({ retry }: { retry: () => void }) => <FailedBlock retry={useRetryWithNewData(retry)} />;
