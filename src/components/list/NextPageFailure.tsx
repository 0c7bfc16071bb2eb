import type { ApolloError } from '@apollo/client';
import styled from 'styled-components/native';
import { failureText } from '@/api/failures';
import { Body2 } from '../text/Typography';

/** Stands below the rows if the next page failed to load. */
export const NextPageFailure = ({ error }: { error: Error }) => (
  <Reason role="alert">{failureText(error as ApolloError)}</Reason>
);

const Reason = styled(Body2)`
  padding: 0 16px 8px;
  text-align: center;
  color: ${({ theme }) => theme.colors.red};
`;
