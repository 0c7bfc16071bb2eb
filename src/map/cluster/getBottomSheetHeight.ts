import type { MarkerSelection } from './makeShape';

type Props = {
  count: number;
  cardHeight: number;
  type: MarkerSelection['type'];
  isHorizontalViewType: boolean;
};

const HEADER_HEIGHT = 100;
const MAX_HEIGHT = 350;

/** Fits the adverts. For several, most of the map stays visible. */
export function getBottomSheetHeight({ count, cardHeight, type, isHorizontalViewType }: Props) {
  const unit = isHorizontalViewType ? cardHeight : cardHeight * 2.4;
  return type === 'Marker'
    ? unit + HEADER_HEIGHT
    : Math.min(Math.max(count, 1) * unit + HEADER_HEIGHT, MAX_HEIGHT);
}
