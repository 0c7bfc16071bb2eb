import type { PropsWithChildren } from 'react';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';

/** The scrolling content of a statistics screen. */
export const StatisticsPage = ({ gap, children }: PropsWithChildren<{ gap?: number }>) => (
  <PageBackgroundScrollView contentContainerStyle={{ gap, padding: 16, paddingBottom: 32 }}>
    {children}
  </PageBackgroundScrollView>
);
