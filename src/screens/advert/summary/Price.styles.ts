/*
 * Holds the text and row styles shared by both kinds of price, so that they look alike; long
 * prices wrap onto a new line.
 */
import styled from 'styled-components/native';
import { Headline6, Subtitle1 } from '@/components/text/Typography';

export const PriceLine = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  column-gap: 12px;
  margin-top: 4px;
`;

export const MainPrice = styled(Headline6)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

export const OtherPrice = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;
