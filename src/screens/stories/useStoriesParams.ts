import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useAnimatedReaction, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { IS_ANDROID, IS_IOS } from '@/config/device';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { useRefetchOnScreenFocus } from '@/hooks/useRefetchOnScreenFocus';
import { onHorizontalDrag } from '@/platform/listDrags';
import { StopProgressValues, type StoryAd, type StoryOptions } from './storyTypes';
import { usePullDown } from './usePullDown';
import { type StoriesRouteParams, useStories } from './useStories';

type Props = StoriesRouteParams & { navigation: NavigationProp<ParamListBase> };

const noOptions: StoryOptions = { id: '', title: '' };

/** How far over its end an iPhone's list has to be dragged to close the viewer. */
const EDGE = 20;

export function useStoriesParams({ navigation, ...params }: Props) {
  const { sliderIndex } = params;
  const { width } = useDimensionScreen();
  const { ads, onStoryShown } = useStories(params);
  const adsLength = ads.length;
  const lastOffset = (adsLength - 1) * width;

  const listRef = useRef<FlatList<StoryAd>>(null);
  const [optionsModalInfo, setOptionsModalInfo] = useState(noOptions);
  const stopProgressIndicator = useSharedValue(StopProgressValues.FALSE);
  const xAxisValue = useSharedValue(sliderIndex * width);
  const currentStoryIndex = useSharedValue(sliderIndex);
  const isScrolling = useSharedValue(false);

  // several roads may lead out at once, and only one screen is to be left
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  const scrollTo = useCallback(
    (index: number, animated: boolean) =>
      listRef.current?.scrollToOffset({ offset: index * width, animated }),
    [width],
  );

  const goToNextAd = () => {
    const next = currentStoryIndex.value + 1;
    if (next >= adsLength) close();
    else scrollTo(next, true);
  };
  const goToPrevAd = () => {
    if (currentStoryIndex.value === 0) close();
    else scrollTo(currentStoryIndex.value - 1, true);
  };
  const scrollToIndexLater = (index: number) => {
    if (index >= 0 && index < adsLength) setTimeout(() => scrollTo(index, false), 50);
  };

  // offsets are rounded to whole pixels of the screen, pages need not be
  const isPageStart = (offset: number) => {
    'worklet';
    return Math.abs(offset - Math.round(offset / width) * width) < 1;
  };
  const isAtRest = () => {
    'worklet';
    return !isScrolling.value && isPageStart(xAxisValue.value);
  };
  const goOn = () => {
    'worklet';
    if (isAtRest() && stopProgressIndicator.value !== StopProgressValues.TRUE_BY_NAVIGATE)
      stopProgressIndicator.value = StopProgressValues.FALSE;
  };
  const beginDrag = () => {
    'worklet';
    isScrolling.value = true;
    stopProgressIndicator.value = StopProgressValues.TRUE;
  };
  const endDrag = (offset: number) => {
    'worklet';
    isScrolling.value = false;
    const isOverEdge = IS_IOS
      ? offset < -EDGE || offset > lastOffset + EDGE
      : offset <= 0 || offset >= lastOffset - 1;
    if (isOverEdge) scheduleOnRN(close);
    else goOn();
  };

  const scrollHandler = useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => {
      xAxisValue.value = contentOffset.x;
      const index = Math.round(contentOffset.x / width);
      if (index !== currentStoryIndex.value) currentStoryIndex.value = index;
      goOn();
    },
    onBeginDrag: beginDrag,
    onEndDrag: ({ contentOffset }) => endDrag(contentOffset.x),
    onMomentumEnd: ({ contentOffset }) => {
      if (!IS_IOS || isPageStart(contentOffset.x)) return;
      const direction = contentOffset.x / width > currentStoryIndex.value ? 1 : -1;
      scheduleOnRN(scrollToIndexLater, currentStoryIndex.value + direction);
    },
  });

  const drag = useRef({ beginDrag, endDrag });
  drag.current = { beginDrag, endDrag };
  useEffect(
    () =>
      onHorizontalDrag(listRef.current, {
        onBegin: () => drag.current.beginDrag(),
        onEnd: (offset) => drag.current.endDrag(offset),
      }),
    [],
  );

  // a window can change its size
  useEffect(() => {
    scrollTo(currentStoryIndex.value, false);
  }, [scrollTo]);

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
    adsLength,
    width,
    sliderIndex,
    listRef,
    scrollHandler,
    snapToOffsets: ads.map((_, index) => index * width),
    contentOffset: IS_ANDROID ? { x: sliderIndex * width, y: 0 } : undefined,
    xAxisValue,
    currentStoryIndex,
    stopProgressIndicator,
    panGesture,
    positionScreenStyle,
    close,
    goToNextAd,
    goToPrevAd,
    optionsModalInfo,
    openOptions,
    closeOptions,
  };
}
