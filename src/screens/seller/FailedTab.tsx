import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import ErrorPage from '@/components/ErrorPage';

/** The kit's page fills what it is given, and a tab gives nothing. */
export const FailedTab = (props: ComponentProps<typeof ErrorPage>) => (
  <Area>
    <ErrorPage {...props} />
  </Area>
);

const Area = styled.View`
  height: 300px;
`;
