import styled from 'styled-components/native';
import { Body2 } from '../text/Typography';

/** Under a form or beside its button: why it can't go on. */
export const ErrorText = styled(Body2).attrs({ role: 'alert' })`
  min-height: 30px;
  margin-top: 10px;
  text-align: center;
  color: ${({ theme }) => theme.colors.red};
`;
