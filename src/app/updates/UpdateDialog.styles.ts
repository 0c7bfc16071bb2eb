/*
 * Lays out the dialogs about updates: a scrolling column with centred texts, and a slot for each
 * button.
 */
import styled from 'styled-components/native';
import { Body1, Subtitle1 } from '@/components/text/Typography';

/** Scrolls on a low screen. */
export const Column = styled.ScrollView.attrs({
  contentContainerStyle: { alignItems: 'center', paddingHorizontal: 16 },
})`
  flex-grow: 0;
`;

export const Title = styled(Subtitle1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

export const Description = styled(Body1)`
  margin: 8px 0 16px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * Fixes the height, so two slots one above the other take 96: twice 40, plus a margin of 8 each.
 */
export const ButtonSlot = styled.View`
  width: 100%;
  height: 40px;
  margin-top: 8px;
`;
