/*
 * Gives the blocks of the page a common rounded surface and title style.
 */
import styled from 'styled-components/native';
import { Headline6 } from '@/components/text/Typography';

/** The surface of one block of the page. */
export const Card = styled.View`
  margin-bottom: 8px;
  padding: 16px;
  border-radius: ${({ theme }) => theme.borderRadius16}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

/**
 * The role makes screen readers announce the title as a heading.
 */
export const CardTitle = styled(Headline6).attrs({ role: 'heading' })`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
