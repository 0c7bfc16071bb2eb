import styled from 'styled-components/native';
import { Card, pressedStyle } from './Card.styles';
import type { CardLayoutProps } from './cardLayout';
import { FIXED_IMAGE_WIDTH } from './constants';

export function HorizontalAd({ actions, isFrameActive, isAvailable, components }: CardLayoutProps) {
  return (
    <Row
      $isFrameActive={isFrameActive}
      $isAvailable={isAvailable}
      style={pressedStyle}
      onPress={actions.handlePressOnAd}
      onLongPress={actions.handleLongPressOnAd}
    >
      <Picture>
        {components.ImageComponent}
        {components.TopLabelsComponent}
        {components.BusinessLabelsComponent}
      </Picture>
      <Information>
        {components.AdActionIconComponent}
        {components.TitleComponent}
        {components.PriceComponent}
        {components.SecondRowComponent}
        {components.AdDateComponent}
      </Information>
    </Row>
  );
}

const Row = styled(Card)<{ $isAvailable: boolean }>`
  flex-direction: row;
  height: ${({ theme }) => theme.cardHeight}px;
  opacity: ${({ $isAvailable }) => ($isAvailable ? 1 : 0.5)};
`;

const Picture = styled.View`
  width: ${FIXED_IMAGE_WIDTH}px;
  overflow: hidden;
  border-top-left-radius: 10px;
  border-bottom-left-radius: 10px;
`;

const Information = styled.View`
  flex: 1;
  justify-content: space-between;
  padding: 8px;
`;
