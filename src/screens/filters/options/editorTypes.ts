import type { OptionNode } from './selection';
import type { useFiltersTabs } from './useFiltersTabs';

/** The second and the third page show the options below `item`. */
export type LevelParams = { Tab1: undefined; Tab2?: { item: OptionNode }; Tab3?: { item: OptionNode } };

export type Editor = Omit<ReturnType<typeof useFiltersTabs>, 'handleBack' | 'handleApplyFilters'>;
