/*
 * Puts the stories viewer on the screen. `useStoriesParams` turns the route's parameters into the
 * adverts, the pager, the pull gesture and the shared values, and the view below only wires them
 * to a horizontal list with one `Story` per page. The shared values go down to each page, so that
 * pages can follow the scrolling and pause without a new render of the list. Options opened from a
 * page come back up through `openOptions` and appear over the list.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useContext, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import styled, { ThemeProvider } from 'styled-components/native';
import { ScreenName } from '@/components/screen/ScreenName';
import { ContentBehindSheets, SheetAreaProvider } from '@/components/sheet/SheetArea';
import { IS_IOS } from '@/config/device';
import { ScreenNamesEnum } from '@/config/screenNames';
import { styleNavigationBar } from '@/platform/navigationBar';
import { useScreenParams } from '@/routes/useScreenParams';
import { UserPreferenciesContext } from '@/state/contexts';
import { darkTheme } from '@/theme/themes';
import { Story } from './Story';
import { StoryActionsModals } from './StoryActionsModals';
import type { StoryAd } from './storyTypes';
import { useStoriesParams } from './useStoriesParams';
import type { StoriesRouteParams } from './useStoryFeed';

/**
 * The route's parameters are spread over these, so a field missing from the route still has a
 * usable value.
 */
const noStories: StoriesRouteParams = { boosterChunks: [], sliderIndex: 0, location: '', placement: '' };

/**
 * The index keeps keys unique when an advert appears twice: id 7 at positions 0 and 2 gives `70`
 * and `72`.
 */
const keyExtractor = ({ id }: StoryAd, index: number) => `${id}${index}`;

/** The stories viewer: full-screen promoted adverts, one per page, always in the dark theme. */
export function AdStories() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const params = useScreenParams(ScreenNamesEnum.STORIES_SLIDER) as StoriesRouteParams;
  const { isDarkMode } = useContext(UserPreferenciesContext);

  useEffect(() => {
    // Dark buttons bar while the viewer is mounted; the cleanup puts back the user's own theme.
    styleNavigationBar(true);
    return () => styleNavigationBar(isDarkMode);
  }, [isDarkMode]);

  // `useStoriesParams` is a hook although it is called inside the JSX: it must run on every
  // render, so don't put it behind a condition. It belongs to `AdStories`, above both providers,
  // and can't read the dark theme or the sheet area from their contexts.
  return (
    <ThemeProvider theme={darkTheme}>
      <StatusBar style="light" />
      <SheetAreaProvider>
        <StoriesScreenView {...useStoriesParams({ ...noStories, ...params, navigation })} />
      </SheetAreaProvider>
    </ThemeProvider>
  );
}

/**
 * A separate component, so that its hooks and styles run below the dark theme and the sheet area.
 */
function StoriesScreenView(viewer: ReturnType<typeof useStoriesParams>) {
  const { t } = useTranslation();
  // The insets serve twice, as padding of the wrapper and as a deduction from the page height. The
  // two must agree: a frame of 800 with insets of 40 and 20 leaves pages of 740.
  const insets = useSafeAreaInsets();
  // pages of a horizontal list don't get the list's height
  const pageHeight = useSafeAreaFrame().height - insets.top - insets.bottom;
  const { width, optionsModalInfo, closeOptions } = viewer;

  // `getItemLayout` has to match the snap offsets: at a width of 400, page 3 starts at 1200 in
  // both. It also lets the list open at `sliderIndex` without measuring the pages before it. The
  // options are mounted only while an advert's id is set, so closing them discards their state.
  return (
    <AnimatedWrapper
      testID="list-wrapper"
      style={{
        paddingTop: insets.top,
        paddingBottom: insets.bottom,
        paddingLeft: insets.left,
        paddingRight: insets.right,
      }}
    >
      <ContentBehindSheets>
        <ScreenName>{t('ads')}</ScreenName>
        {/* `pan-x` leaves horizontal scrolling to the browser */}
        <GestureDetector gesture={viewer.panGesture} touchAction="pan-x">
          <PulledView style={viewer.positionScreenStyle}>
            <Animated.FlatList
              testID="stories-list"
              ref={viewer.listRef}
              horizontal
              data={viewer.ads}
              keyExtractor={keyExtractor}
              renderItem={({ item, index }) => (
                <Story
                  ad={item}
                  index={index}
                  height={pageHeight}
                  xAxisValue={viewer.xAxisValue}
                  currentStoryIndex={viewer.currentStoryIndex}
                  stopProgressIndicator={viewer.stopProgressIndicator}
                  goToNextAd={viewer.goToNextAd}
                  goToPrevAd={viewer.goToPrevAd}
                  openOptions={viewer.openOptions}
                  isAtRest={viewer.isAtRest}
                  close={viewer.close}
                />
              )}
              getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
              initialScrollIndex={viewer.sliderIndex}
              contentOffset={viewer.contentOffset}
              onScroll={viewer.scrollHandler}
              scrollEventThrottle={16}
              showsHorizontalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              // browsers support paging only, phones use the offsets
              pagingEnabled
              snapToOffsets={viewer.snapToOffsets}
              snapToAlignment="start"
              disableIntervalMomentum
              decelerationRate={IS_IOS ? 'fast' : 'normal'}
              initialNumToRender={1}
              maxToRenderPerBatch={3}
              windowSize={5}
            />
          </PulledView>
        </GestureDetector>
      </ContentBehindSheets>
      {optionsModalInfo.id !== '' && <StoryActionsModals data={optionsModalInfo} onClose={closeOptions} />}
    </AnimatedWrapper>
  );
}

/**
 * `PulledView` moves and shrinks inside this view, which stays in place and clips whatever is
 * dragged past its edge.
 */
const AnimatedWrapper = styled(Animated.View)`
  flex: 1;
  overflow: hidden;
  background-color: ${({ theme }) => theme.colors.black};
`;

const PulledView = styled(Animated.View)`
  flex: 1;
`;
