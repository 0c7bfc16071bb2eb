import type { ReactNode } from 'react';
import { ErrorBoundary } from './ErrorBoundary';
import { FailedBlock } from './FailedBlock';
import { useRetryWithNewData } from './useRetryWithNewData';

/** Wrap it around each block of a page: if one throws while rendering, the others stay. */
export const BlockBoundary = ({ place, children }: { place: string; children: ReactNode }) => (
  <ErrorBoundary place={place} Failure={BlockFailure}>
    {children}
  </ErrorBoundary>
);

const BlockFailure = ({ retry }: { retry: () => void }) => <FailedBlock retry={useRetryWithNewData(retry)} />;
