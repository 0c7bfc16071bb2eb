/*
 * Draws a pulsing card of fixed size, whose right margin is the gap to the next card in a row.
 */
import styled from 'styled-components/native';
import { Bar } from './Bar';
import { Pulse } from './Pulse';

export function SkeletonBlogHomeItem() {
  return (
    <Pulse>
      <Card>
        <Bar $width="60%" />
        <Bar $width="70%" $top={16} />
        <Bar $width="40%" $top={16} />
      </Card>
    </Pulse>
  );
}

/**
 * The padding leaves 232 px for the bars, so the one of 60% is about 139 px wide.
 */
const Card = styled.View`
  width: 260px;
  height: 100px;
  margin-right: 11px;
  padding: 12px 14px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.systemFill2};
`;
