/*
 * Draws the advert it is given as a horizontal list card with a small vertical margin; it loads
 * nothing itself.
 */
import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';

/** The advert as it would look in lists. */
export const AdvertPreview = ({ ad }: Pick<ComponentProps<typeof AdListItem>, 'ad'>) => (
  <Box>
    <AdListItem ad={ad} adType="simple" cardType="horizontal" iconType="empty" />
  </Box>
);

const Box = styled.View`
  margin: 12px 0 4px;
`;
