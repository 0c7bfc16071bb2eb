import type { SharedValue } from 'react-native-reanimated';
import type { BoosterAd } from '@/api/rest/boosters';

/** Whether the current story's time stands still. */
export enum StopProgressValues {
  /** By a finger or by the keyboard. */
  TRUE = 'true',
  FALSE = 'false',
  /** By another screen or by the options; the story's own gestures don't end it. */
  TRUE_BY_NAVIGATE = 'true_by_navigate',
}

export const trueStoProgressValues = [StopProgressValues.TRUE, StopProgressValues.TRUE_BY_NAVIGATE];

export type StoryAd = Pick<
  BoosterAd,
  | 'id'
  | 'images'
  | 'title'
  | 'token'
  | 'userId'
  | 'account'
  | 'isFavorite'
  | 'price'
  | 'currency'
  | 'marketplace'
  | 'categoryId'
  | 'subcategoryId'
>;

export type StoryOptions = Pick<StoryAd, 'id' | 'title'>;

/** What the viewer tells every page, on the UI thread. */
export type ViewerValues = {
  stopProgressIndicator: SharedValue<StopProgressValues>;
  /** How far the list has scrolled. */
  xAxisValue: SharedValue<number>;
  currentStoryIndex: SharedValue<number>;
};
