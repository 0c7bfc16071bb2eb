/*
 * Lays a copy of a menu row exactly over the original and puts a tooltip next to it. The original
 * is first scrolled into place, then measured, and only then is the copy drawn.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Highlight } from '@/components/onboarding/Highlight';
import type { HighlightProps } from '@/components/onboarding/step';
import { Tooltip, TooltipAbove } from '@/components/onboarding/Tooltip';
import { useMeasureRef } from '@/hooks/useMeasureRef';
import { useScrollToRow } from './useScrollToRow';

type Props = Pick<HighlightProps, 'targetRef' | 'children'> & {
  copy: ReactNode;
  /** Whether the copy can be pressed. A press on any other copy ends the onboarding. */
  isUsable?: boolean;
  /**
   * Decides both the side of the tooltip and how far the list is scrolled, so the room left in the
   * window matches that side.
   */
  isBubbleBelow?: boolean;
  testID?: string;
};

/** A copy of a cabinet row above the dimmed screen, with its tooltip. */
export function HighlightedRow({
  targetRef,
  copy,
  isUsable = false,
  isBubbleBelow = false,
  testID,
  children,
}: Props) {
  // Until the scroll has settled, the measuring hook gets no ref; a position taken earlier would
  // put the copy in the wrong place.
  const isMeasurable = useScrollToRow(targetRef, isBubbleBelow);
  const { y, height } = useMeasureRef(isMeasurable ? targetRef : undefined);

  if (!height) return null;

  // With y = 300 and height = 50 a tooltip below starts at 360. One above gets 286 as $bottom, or
  // 280 when the copy is usable.
  return (
    <Highlight testID={testID} fadeOut={600}>
      <Copy style={{ top: y }} pointerEvents={isUsable ? 'auto' : 'none'}>
        {copy}
      </Copy>
      {isBubbleBelow ? (
        <Tooltip top={y + height + 10}>{children}</Tooltip>
      ) : (
        <TooltipAbove $bottom={y - (isUsable ? 20 : 14)}>{children}</TooltipAbove>
      )}
    </Highlight>
  );
}

/**
 * The side offsets equal the horizontal padding of the profile screen, so the copy is as wide as
 * the row.
 */
const Copy = styled.View`
  position: absolute;
  left: 17px;
  right: 17px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
