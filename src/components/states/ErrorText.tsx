import styled from 'styled-components/native';
import { Body2 } from '../text/Typography';

/** Why a form can't be sent, below it or beside its button. */
export const ErrorText = styled(Body2).attrs({ role: 'alert' })`
  min-height: 30px;
  margin-top: 10px;
  text-align: center;
  color: ${({ theme }) => theme.colors.red};
`;
