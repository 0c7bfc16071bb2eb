/*
 * Stacks the blocks that View has built: the picture with its labels, then price, second row,
 * title and date. It takes the same props as HorizontalAd but doesn't dim an unavailable advert,
 * which is marked by its title block alone.
 */
import styled from 'styled-components/native';
import { Card } from './Card';
import type { CardLayoutProps } from './cardLayout';
import { VERTICAL_PICTURE_HEIGHT } from './constants';

/**
 * The picture takes 144 of it. Borders of 4 and padding of 32 leave 92 for the texts, so a taller
 * block needs a larger height here.
 */
const size = { height: 272 };

export const VerticalAd = ({ actions, isFrameActive, components }: CardLayoutProps) => (
  <Card
    actions={actions}
    isFrameActive={isFrameActive}
    direction="column"
    style={size}
    icon={components.AdActionIconComponent}
  >
    <Picture>
      {components.ImageComponent}
      {components.TopLabelsComponent}
      {components.BusinessLabelsComponent}
    </Picture>
    <Information>
      <BesideIcon>{components.PriceComponent}</BesideIcon>
      {components.SecondRowComponent}
      {components.TitleComponent}
      {components.AdDateComponent}
    </Information>
  </Card>
);

const Picture = styled.View`
  height: ${VERTICAL_PICTURE_HEIGHT}px;
`;

const Information = styled.View`
  flex: 1;
  padding: 16px 8px;
`;

/**
 * Keeps a long price from running under the icon, which Card draws over the contents.
 */
const BesideIcon = styled.View`
  padding-right: 20px;
`;
