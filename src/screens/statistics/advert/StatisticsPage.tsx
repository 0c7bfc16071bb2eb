import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';

/** What scrolls under the header of a statistics screen. */
export const StatisticsPage = ({ gap, children }: PropsWithChildren<{ gap?: number }>) => (
  <Page contentContainerStyle={{ gap, padding: 16, paddingBottom: 32 }}>{children}</Page>
);

const Page = styled.ScrollView`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
