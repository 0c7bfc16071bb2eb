/*
 * Joins the feed, the pager, the pull gesture and the options into one object for the viewer. They
 * share `stopProgressIndicator`, through which any of them can pause the current story, and
 * `close`, which the pager, the pull and an empty feed all use. The pager owns the current index;
 * a change of it is passed on to the feed as a shown story.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { IS_ANDROID } from '@/config/device';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { useRefetchOnScreenFocus } from '@/hooks/useRefetchOnScreenFocus';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { StopProgressValues, type StoryOptions } from './storyTypes';
import { usePullDown } from './usePullDown';
import { type StoriesRouteParams, useStoryFeed } from './useStoryFeed';
import { useStoryPager } from './useStoryPager';

type Props = StoriesRouteParams & { navigation: NavigationProp<ParamListBase> };

/**
 * An empty id means that the options are closed.
 */
const noOptions: StoryOptions = { id: '', title: '' };

/** The viewer: its adverts, pager, options, and when the current story is paused. `useStoryParams` is one page of it. */
export function useStoriesParams({ navigation, ...params }: Props) {
  const { sliderIndex } = params;
  const { width } = useDimensionScreen();
  const { ads, onStoryShown, isEmpty } = useStoryFeed(params);
  const [optionsModalInfo, setOptionsModalInfo] = useState(noOptions);
  const stopProgressIndicator = useSharedValue(StopProgressValues.FALSE);

  // `close` may be called twice; go back only once
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  // Lets the effect use the latest `close` while depending on `isEmpty` alone.
  const closeEmptyViewer = useEffectEvent(close);
  useEffect(() => {
    if (isEmpty) closeEmptyViewer();
  }, [isEmpty]);

  const pager = useStoryPager({
    count: ads.length,
    firstIndex: sliderIndex,
    width,
    stopProgressIndicator,
    close,
  });
  const { currentStoryIndex, isAtRest } = pager;

  useAnimatedReaction(
    () => currentStoryIndex.value,
    (index, previous) => {
      // On the first run `previous` is null, so the opening story is reported too. The reaction
      // runs on the UI thread, hence the hop to the JS thread.
      if (index !== previous) scheduleOnRN(onStoryShown, index);
    },
  );

  const { panGesture, positionScreenStyle } = usePullDown({ stopProgressIndicator, isAtRest, close });

  const openOptions = (info: StoryOptions) => {
    // This kind of pause isn't lifted by letting go of the story.
    stopProgressIndicator.value = StopProgressValues.TRUE_BY_NAVIGATE;
    setOptionsModalInfo(info);
  };
  const closeOptions = () => {
    // another screen that opens also closes the options: then the story stays paused
    if (navigation.isFocused()) stopProgressIndicator.value = StopProgressValues.FALSE;
    setOptionsModalInfo(noOptions);
  };

  // under another screen, a story that ends would turn the page or close the viewer
  useEffect(
    () =>
      navigation.addListener('blur', () => {
        stopProgressIndicator.value = StopProgressValues.TRUE_BY_NAVIGATE;
      }),
    [navigation],
  );
  useRefetchOnScreenFocus(
    useCallback(() => {
      // Lifts only the pause set by navigation or the options; one from a touch or the keyboard is
      // left alone.
      if (stopProgressIndicator.value === StopProgressValues.TRUE_BY_NAVIGATE)
        stopProgressIndicator.value = StopProgressValues.FALSE;
    }, []),
  );

  // Three adverts at a width of 400 snap at 0, 400 and 800. On Android, opening at index 2 also
  // sets the starting offset to 800.
  return {
    ads,
    width,
    sliderIndex,
    ...pager,
    snapToOffsets: ads.map((_, index) => index * width),
    contentOffset: IS_ANDROID ? { x: sliderIndex * width, y: 0 } : undefined,
    stopProgressIndicator,
    panGesture,
    positionScreenStyle,
    close,
    optionsModalInfo,
    openOptions,
    closeOptions,
  };
}
