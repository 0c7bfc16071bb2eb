import type { ApolloError } from '@apollo/client';
import styled from 'styled-components/native';
import { failureText } from '@/api/failures';
import { Body2 } from '../text/Typography';

/** Tells below the rows why the next page hasn't come. */
export const NextFailure = ({ error }: { error: Error }) => (
  <Reason role="alert">{failureText(error as ApolloError)}</Reason>
);

const Reason = styled(Body2)`
  padding: 0 16px 8px;
  text-align: center;
  color: ${({ theme }) => theme.colors.red};
`;
