/*
 * Turns the data of one advert into finished elements and hands them to the layout that cardType
 * names. Layouts only place the blocks, so a change to what a block shows belongs here or in the
 * block and reaches both layouts. The icon, title and price also receive the card type or a value
 * derived from it, since their room differs between the layouts.
 */
import { AdActionIcon } from './AdActionIcon';
import { AdDate } from './AdDate';
import { BusinessLabels } from './BusinessLabels';
import { HorizontalAd } from './HorizontalAd';
import { Image } from './Image';
import { Price } from './Price';
import { SecondRow } from './SecondRow';
import { Title } from './Title';
import { TopLabels } from './TopLabels';
import type { AdProps, CardType } from './useAdListItem';
import { VerticalAd } from './VerticalAd';

/**
 * A new card type needs an entry here and one in the availableWidth of Price.
 */
const layouts = { horizontal: HorizontalAd, vertical: VerticalAd };

/** Builds the blocks of a card, which each layout places in its own way. */
export function View({ cardType, adProps }: { cardType: CardType; adProps: AdProps }) {
  // isFrameActive turns both the frame and the title green, so it goes to the layout and to Title.
  const { ad, images, isBooster, isAnimationActive, isFrameActive, isAvailable } = adProps;
  const Layout = layouts[cardType];
  // The types rule this out, but a card type unknown at run time draws nothing instead of
  // throwing.
  if (!Layout) return null;

  // Without a booster or a label, TopLabels isn't mounted at all, which spares the picture an
  // empty overlay.
  return (
    <Layout
      actions={adProps.actions}
      isFrameActive={isFrameActive}
      isAvailable={isAvailable}
      components={{
        ImageComponent: <Image images={images} isAnimationActive={isAnimationActive} />,
        TopLabelsComponent: (isBooster || ad.label) && <TopLabels isBooster={isBooster} label={ad.label} />,
        BusinessLabelsComponent: <BusinessLabels businessLabels={adProps.businessLabels} />,
        AdActionIconComponent: <AdActionIcon {...adProps} cardType={cardType} />,
        TitleComponent: (
          <Title
            title={adProps.title}
            isHighlighted={isFrameActive}
            isAvailable={isAvailable}
            state={ad.state}
            isBesideIcon={cardType === 'horizontal'}
          />
        ),
        PriceComponent: <Price price={adProps.price} cardType={cardType} />,
        SecondRowComponent: <SecondRow secondRow={adProps.secondRow} />,
        AdDateComponent: <AdDate date={adProps.date} />,
      }}
    />
  );
}
