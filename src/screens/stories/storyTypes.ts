import type { SharedValue } from 'react-native-reanimated';
import type { BoosterAd } from '@/api/rest/boosters';

/** Whether the current story is paused. */
export enum StopProgressValues {
  /** By a touch or the keyboard. */
  TRUE = 'true',
  FALSE = 'false',
  /** By another screen or the options: gestures on the story don't resume it. */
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

/** Values that the viewer shares with its pages on the UI thread. */
export type ViewerValues = {
  stopProgressIndicator: SharedValue<StopProgressValues>;
  /** The list's scroll offset. */
  xAxisValue: SharedValue<number>;
  currentStoryIndex: SharedValue<number>;
};
