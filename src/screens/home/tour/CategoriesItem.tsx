/*
 * Lays a second, working HomeCategories exactly over the measured one during the tour, with the
 * step's text 12 below it; until there is a measured height it draws nothing.
 */
import styled from 'styled-components/native';
import { Highlight } from '@/components/onboarding/Highlight';
import type { HighlightProps } from '@/components/onboarding/step';
import { Tooltip } from '@/components/onboarding/Tooltip';
import { useMeasureRef } from '@/hooks/useMeasureRef';
import { HomeCategories } from '../categories/HomeCategories';

export function CategoriesItem({ targetRef, children }: HighlightProps) {
  const { y, height } = useMeasureRef(targetRef);

  if (!height) return null;

  return (
    <Highlight testID="home-onboarding-4" fadeOut={600}>
      <Copy style={{ top: y - 8 }}>
        <HomeCategories />
      </Copy>
      <Tooltip top={y + height + 12}>{children}</Tooltip>
    </Highlight>
  );
}

/**
 * The padding of 8 makes up for the 8 subtracted from top, so the tiles cover the originals while
 * the background reaches slightly above them.
 */
const Copy = styled.View`
  position: absolute;
  width: 100%;
  padding-top: 8px;
  border-radius: 6px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
