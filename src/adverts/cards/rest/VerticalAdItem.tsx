/*
 * Draws the card for a grid: the picture with its badges on top, a round button on the picture's
 * lower edge, then prices and title, and at the bottom either the promote button or the date. The
 * card has a fixed height, so these parts share a limited space: showing the promote button drops
 * the second price and cuts the title to one line.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { Pressable } from '@/components/Pressable';
import { AdDate } from './AdDate';
import { cornerButtonLabel } from './AdIcon';
import { AdImage } from './AdImage';
import { AdPrice } from './AdPrice';
import { AdPromote } from './AdPromote';
import { AdTitle } from './AdTitle';
import type { CardBodyProps } from './cardBodyProps';
import { Labels } from './Labels';
import { isAvailable } from './listItem';
import { SecondPriceBlock } from './SecondPriceBlock';
import { TopLabels } from './TopLabels';

/**
 * The picture block takes 144 + 16 = 160 of these pixels, which leaves 120 for prices, title and
 * the bottom part. Anything beyond that is clipped by the card.
 */
export const VERTICAL_CARD_HEIGHT = 280;

/**
 * AdTitle's isMyAd receives the visibility of the promote button, not ownership, since here it
 * serves to choose the line count: the title reserves 20px instead of 40px when the button needs
 * the room. Ownership itself goes to AdDate.
 */
export function VerticalAdItem(props: CardBodyProps) {
  const { item, icon, onIconPress, isMyAd = false, isPromoteButtonVisible } = props;
  const { t } = useTranslation();
  const { shadow } = useTheme();

  return (
    <Card>
      <PictureBlock>
        <Picture>
          <AdImage item={item} vertical />
          <TopLabels item={item} />
          <Labels item={item} isHorizontal={false} />
        </Picture>
        <CornerButton
          hitSlop={30}
          aria-label={cornerButtonLabel(t, icon, item.title)}
          onPress={onIconPress}
          style={{ boxShadow: shadow.shadowButton }}
        >
          {icon && <AdVerticalIcon icon={icon} isFavorite={!!item.isFavorite} />}
        </CornerButton>
      </PictureBlock>
      <Body>
        <AdPrice item={item} vertical />
        {!isPromoteButtonVisible && <SecondPriceBlock item={item} vertical />}
        <AdTitle
          title={item.title}
          isHorizontal={false}
          isMyAd={isPromoteButtonVisible}
          isPublic={isAvailable(item)}
          item={item}
          press={props.titlePress}
        />
      </Body>
      {isPromoteButtonVisible ? (
        <AdPromote item={item} verticalAd />
      ) : (
        <AtBottom>
          <AdDate item={item} isMyAd={isMyAd} />
        </AtBottom>
      )}
    </Card>
  );
}

function AdVerticalIcon({ icon, isFavorite }: { icon: IconName; isFavorite: boolean }) {
  const { colors } = useTheme();
  const color = colors[isFavorite ? 'orange' : 'labelColor3'];

  return <Icon name={icon} size={18} color={color} testID="vertical-ad-icon" />;
}

const Card = styled.View`
  width: 100%;
  height: ${VERTICAL_CARD_HEIGHT}px;
  overflow: hidden;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

/**
 * The bottom margin equals the 16px by which the corner button hangs out, so the button doesn't
 * cover the price. The z-index keeps the button above the body, which is rendered later.
 */
const PictureBlock = styled.View`
  z-index: 1;
  height: 144px;
  margin-bottom: 16px;
`;

/**
 * Clips the image and badges to the rounded corners. The corner button has to remain a sibling of
 * this view, or its lower half would be cut off.
 */
const Picture = styled.View`
  height: 100%;
  overflow: hidden;
  border-radius: 12px;
`;

/**
 * Half of the 32px height lies below the picture. From the right edge the button takes 10 + 32 =
 * 42px; the bottom badges in Labels stop at 46px, 4px short of it, so a change of size or position
 * here needs one there too.
 */
const CornerButton = styled(Pressable)`
  position: absolute;
  right: 10px;
  bottom: -16px;
  align-items: center;
  justify-content: center;
  width: 32px;
  height: 32px;
  border-radius: 16px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Body = styled.View`
  align-items: flex-start;
  padding: 0 8px;
`;

const AtBottom = styled.View`
  position: absolute;
  bottom: 4px;
  left: 8px;
  width: 100%;
`;
