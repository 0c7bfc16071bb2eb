/*
 * Styles the list of connected accounts: a bordered box with a mark set into its top edge, and the
 * legal text under it. Colours and the corner radius come from the theme.
 */
import styled from 'styled-components/native';
import { Caption3, Subtitle1 } from '@/components/text/Typography';

export const Page = styled.ScrollView`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.background2};
`;

/**
 * The mark is positioned absolutely and takes up no space of its own, so the larger top margin and
 * top padding make room for it.
 */
export const Box = styled.View`
  margin: 42px 14px 16px;
  padding: 32px 16px 16px;
  border: 1px solid ${({ theme }) => theme.colors.dividerColor};
  border-radius: ${({ theme }) => theme.borderRadius}px;
`;

/** Covers the box's border under the word-mark. */
export const AccountServiceMark = styled.View`
  position: absolute;
  top: -18px;
  align-self: center;
  width: 108px;
  align-items: center;
  background-color: ${({ theme }) => theme.colors.background2};
`;

export const EnterRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  margin-bottom: 16px;
`;

export const EnterIn = styled(Subtitle1)`
  margin-right: 12px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

export const CreateAccount = styled(Caption3)`
  margin-top: 8px;
  text-align: center;
`;

export const LegalText = styled(Caption3)`
  margin: 0 32px 24px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor3};
`;

/**
 * Sits inside `LegalText`, whose grey it replaces with its own colour.
 */
export const LegalLink = styled(Caption3)`
  color: ${({ theme }) => theme.colors.blue};
  text-decoration-line: underline;
`;
