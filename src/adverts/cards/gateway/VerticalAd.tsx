import styled from 'styled-components/native';
import { Card, pressedStyle } from './Card.styles';
import type { CardLayoutProps } from './cardLayout';

export function VerticalAd({ actions, isFrameActive, components }: CardLayoutProps) {
  return (
    <Column
      $isFrameActive={isFrameActive}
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
        <BesideIcon>{components.PriceComponent}</BesideIcon>
        {components.SecondRowComponent}
        {components.TitleComponent}
        {components.AdDateComponent}
      </Information>
    </Column>
  );
}

const Column = styled(Card)`
  height: 272px;
`;

const Picture = styled.View`
  height: 144px;
`;

const Information = styled.View`
  flex: 1;
  padding: 16px 8px;
`;

const BesideIcon = styled.View`
  padding-right: 10px;
`;
