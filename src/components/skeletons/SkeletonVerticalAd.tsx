import { memo } from 'react';
import styled from 'styled-components/native';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { Bar } from './Bar';
import { Pulse } from './Pulse';

export const SkeletonVerticalAd = memo(function SkeletonVerticalAd() {
  const { width, isLandscape } = useDimensionScreen();
  const listWidth = isLandscape ? width - 100 : width;

  return (
    <Pulse>
      <Card $width={(listWidth - 32 - 16) / 2}>
        <Picture />
        <Lines>
          <Bar $width="60%" />
          <Group>
            <Bar $width="100%" />
            <Bar $width="80%" $top={8} />
          </Group>
          <Bar $width="50%" />
        </Lines>
      </Card>
    </Pulse>
  );
});

const Card = styled.View<{ $width: number }>`
  width: ${({ $width }) => $width}px;
  height: 284px;
  margin-bottom: 16px;
  overflow: hidden;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Picture = styled.View`
  height: 144px;
  background-color: ${({ theme }) => theme.colors.systemFill2};
`;

const Lines = styled.View`
  flex: 1;
  justify-content: space-between;
  padding: 16px 8px;
`;

const Group = styled.View``;
