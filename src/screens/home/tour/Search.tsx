/*
 * Covers the search row with a disabled copy of the header during the tour and puts the step's
 * text below it.
 */
import styled from 'styled-components/native';
import { Highlight } from '@/components/onboarding/Highlight';
import type { HighlightProps } from '@/components/onboarding/step';
import { Tooltip } from '@/components/onboarding/Tooltip';
import { useMeasureRef } from '@/hooks/useMeasureRef';
import { Head } from '@/older/header/Head';

export function Search({ targetRef, children }: HighlightProps) {
  const { y, height } = useMeasureRef(targetRef);

  // A y of 0 counts as not measured here, which is why the row on the page must not start at the
  // very top.
  if (!y) return null;

  return (
    <Highlight testID="home-onboarding-5">
      <Panel style={{ top: y - 14 }}>
        <Head disabled />
      </Panel>
      <Tooltip top={y + height + 32}>{children}</Tooltip>
    </Highlight>
  );
}

const Panel = styled.View`
  position: absolute;
  width: 100%;
  height: 70px;
  border-radius: 14px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
