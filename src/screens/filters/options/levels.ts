import type { OptionNode } from './selection';
import type { useFiltersTabs } from './useFiltersTabs';

/** The second and the third page show what is below the option that they were opened with. */
export type LevelParams = { Tab1: undefined; Tab2?: { item: OptionNode }; Tab3?: { item: OptionNode } };

export type Editor = Omit<ReturnType<typeof useFiltersTabs>, 'handleBack' | 'handleApplyFilters'>;
