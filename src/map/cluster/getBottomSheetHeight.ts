import type { MarkerSelection } from './makeShape';

type Props = {
  count: number;
  cardHeight: number;
  type: MarkerSelection['type'];
  isHorizontalViewType: boolean;
};

const HEAD = 100;
const HIGHEST = 350;

/** As high as the adverts need; several leave most of the map in sight. */
export function getBottomSheetHeight({ count, cardHeight, type, isHorizontalViewType }: Props) {
  const unit = isHorizontalViewType ? cardHeight : cardHeight * 2.4;
  return type === 'Marker' ? unit + HEAD : Math.min(Math.max(count, 1) * unit + HEAD, HIGHEST);
}
