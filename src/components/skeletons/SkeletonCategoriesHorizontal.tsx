import styled from 'styled-components/native';
import { Bar } from './Bar';
import { Pulse } from './Pulse';

/** The first position also has the narrow tile "all categories". */
export function SkeletonCategoriesHorizontal({ position }: { position: number }) {
  return (
    <Pulse style={{ flexDirection: 'row' }}>
      {position === 0 && <CategoryTile width={50} />}
      <CategoryTile width={101} />
    </Pulse>
  );
}

function CategoryTile({ width }: { width: number }) {
  return (
    <Tile $width={width}>
      <Picture />
      <Bar $width="60%" />
    </Tile>
  );
}

const Tile = styled.View<{ $width: number }>`
  align-items: center;
  justify-content: space-between;
  width: ${({ $width }) => $width}px;
  height: 88px;
  margin-right: 8px;
  padding: 12px 0;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Picture = styled.View`
  width: 32px;
  height: 32px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.systemFill2};
`;
