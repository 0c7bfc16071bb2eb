import type { RefObject } from 'react';
import type { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Body2 } from '@/components/text/Typography';

type Props = {
  address: string;
  handleExpandMap: () => void;
  regionRef?: RefObject<View | null>;
  mapCanBeOpened: boolean;
};

/** The address. A press opens the map. */
export function AdRegion({ address, handleExpandMap, regionRef, mapCanBeOpened }: Props) {
  const { colors } = useTheme();

  return (
    <Row ref={regionRef} disabled={!mapCanBeOpened} onPress={handleExpandMap} testID="ad-region">
      <Icon name="location" size={24} color={colors.blue} />
      <Address numberOfLines={2} $isLast={!mapCanBeOpened}>
        {address}
      </Address>
      {mapCanBeOpened && (
        <Icon name="m_arow_right_2p" size={24} color={colors.labelColor3} testID="map-icon-arrow" />
      )}
    </Row>
  );
}

const Row = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  min-height: 64px;
  margin-bottom: 8px;
  padding: 8px 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.background3};
`;

const Address = styled(Body2)<{ $isLast: boolean }>`
  flex: 1;
  min-width: 0;
  margin-left: 12px;
  padding-right: ${({ $isLast }) => ($isLast ? 12 : 0)}px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
