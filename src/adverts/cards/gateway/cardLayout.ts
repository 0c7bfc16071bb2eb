/*
 * The contract between View, which builds the blocks, and the layouts, which place them.
 */
import type { ReactNode } from 'react';
import type { AdProps } from './useAdListItem';

/**
 * Each key is required, though its value may be null or false.
 */
type CardComponents = Record<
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
