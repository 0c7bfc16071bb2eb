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
import { type StoriesRouteParams, useStories } from './useStories';
import { useStoryPages } from './useStoryPages';

type Props = StoriesRouteParams & { navigation: NavigationProp<ParamListBase> };

const noOptions: StoryOptions = { id: '', title: '' };

export function useStoriesParams({ navigation, ...params }: Props) {
  const { sliderIndex } = params;
  const { width } = useDimensionScreen();
  const { ads, onStoryShown, isEmpty } = useStories(params);
  const [optionsModalInfo, setOptionsModalInfo] = useState(noOptions);
  const stopProgressIndicator = useSharedValue(StopProgressValues.FALSE);

  // several roads may lead out at once, and only one screen is to be left
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  const leaveNothing = useEffectEvent(close);
  useEffect(() => {
    if (isEmpty) leaveNothing();
  }, [isEmpty]);

  const pages = useStoryPages({
    count: ads.length,
    firstIndex: sliderIndex,
    width,
    stopProgressIndicator,
    close,
  });
  const { currentStoryIndex, isAtRest } = pages;

  useAnimatedReaction(
    () => currentStoryIndex.value,
    (index, previous) => {
      if (index !== previous) scheduleOnRN(onStoryShown, index);
    },
  );

  const { panGesture, positionScreenStyle } = usePullDown({ stopProgressIndicator, isAtRest, close });

  const openOptions = (info: StoryOptions) => {
    stopProgressIndicator.value = StopProgressValues.TRUE_BY_NAVIGATE;
    setOptionsModalInfo(info);
  };
  const closeOptions = () => {
    // they also close because another screen has opened
    if (navigation.isFocused()) stopProgressIndicator.value = StopProgressValues.FALSE;
    setOptionsModalInfo(noOptions);
  };

  // no story runs out, and leads anywhere, under another screen
  useEffect(
    () =>
      navigation.addListener('blur', () => {
        stopProgressIndicator.value = StopProgressValues.TRUE_BY_NAVIGATE;
      }),
    [navigation],
  );
  useRefetchOnScreenFocus(
    useCallback(() => {
      if (stopProgressIndicator.value === StopProgressValues.TRUE_BY_NAVIGATE)
        stopProgressIndicator.value = StopProgressValues.FALSE;
    }, []),
  );

  return {
    ads,
    width,
    sliderIndex,
    ...pages,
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
