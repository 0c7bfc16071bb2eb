/*
 * Draws a pulsing row with a picture area on the left and bars on the right, both as high as the
 * theme's `cardHeight`. It takes no props, so `memo` spares it the renders of its parent.
 */
import { memo } from 'react';
import styled from 'styled-components/native';
import { Bar } from './Bar';
import { Pulse } from './Pulse';

export const SkeletonHorizontalAd = memo(function SkeletonHorizontalAd() {
  return (
    <Frame>
      <Pulse>
        <Card>
          <Picture />
          <Lines>
            <Bar $width="100%" />
            <Bar $width="80%" $top={8} />
            <Space />
            <Bar $width="40%" />
            <Space />
            <Bar $width="60%" />
          </Lines>
        </Card>
      </Pulse>
    </Frame>
  );
});

/**
 * The border has the colour of the page's background, and so looks like a gap around the card.
 */
const Frame = styled.View`
  width: 100%;
  margin-bottom: 12px;
  border: 2px solid ${({ theme }) => theme.colors.pageBackground};
`;

const Card = styled.View`
  flex-direction: row;
  height: ${({ theme }) => theme.cardHeight}px;
  overflow: hidden;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Picture = styled.View`
  width: 137px;
  background-color: ${({ theme }) => theme.colors.systemFill2};
`;

const Lines = styled.View`
  flex: 1;
  padding: 8px;
`;

/**
 * Each one takes an equal share of the free height, which spreads the bars down to the lower
 * padding.
 */
const Space = styled.View`
  flex: 1;
`;
