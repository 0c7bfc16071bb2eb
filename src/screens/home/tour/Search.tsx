import styled from 'styled-components/native';
import type { HighlightProps } from '@/components/onboarding/step';
import { useMeasureRef } from '@/hooks/useMeasureRef';
import { Head } from '../olderHeader/Head';
import { Highlight } from './Highlight';
import { Tooltip } from './Tooltip';

export function Search({ targetRef, children }: HighlightProps) {
  const { y, height } = useMeasureRef(targetRef);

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
