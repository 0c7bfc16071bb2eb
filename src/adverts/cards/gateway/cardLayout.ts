import type { ReactNode } from 'react';
import type { AdProps } from './useAdListItem';

export type CardComponents = Record<
  | 'ImageComponent'
  | 'TopLabelsComponent'
  | 'BusinessLabelsComponent'
  | 'AdActionIconComponent'
  | 'TitleComponent'
  | 'PriceComponent'
  | 'SecondRowComponent'
  | 'AdDateComponent',
  ReactNode
>;

export type CardLayoutProps = Pick<AdProps, 'actions' | 'isFrameActive' | 'isAvailable'> & {
  components: CardComponents;
};
