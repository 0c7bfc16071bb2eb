/*
 * Places the blocks that View has built in a row: the picture with its labels on the left, the
 * texts on the right. The action icon goes to Card as a separate prop, so it stays outside the
 * card's button. The height comes from the theme, the picture's width from the screen's.
 */
import styled, { useTheme } from 'styled-components/native';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { Card } from './Card';
import type { CardLayoutProps } from './cardLayout';
import { cardImageWidth } from './constants';

export function HorizontalAd({ actions, isFrameActive, isAvailable, components }: CardLayoutProps) {
  const { cardHeight } = useTheme();
  // A width of 360 gives a picture of 137, one of 279 a picture of 48.
  const { width } = useDimensionScreen();

  // The opacity is set on the frame, so an unavailable advert is dimmed with its icon, yet it can
  // still be pressed.
  return (
    <Card
      actions={actions}
      isFrameActive={isFrameActive}
      direction="row"
      style={{ height: cardHeight, opacity: isAvailable ? 1 : 0.5 }}
      icon={components.AdActionIconComponent}
    >
      <Picture style={{ width: cardImageWidth(width) }}>
        {components.ImageComponent}
        {components.TopLabelsComponent}
        {components.BusinessLabelsComponent}
      </Picture>
      <Information>
        {components.TitleComponent}
        {components.PriceComponent}
        {components.SecondRowComponent}
        {components.AdDateComponent}
      </Information>
    </Card>
  );
}

const Picture = styled.View`
  overflow: hidden;
  border-top-left-radius: 10px;
  border-bottom-left-radius: 10px;
`;

const Information = styled.View`
  flex: 1;
  justify-content: space-between;
  padding: 8px;
`;
