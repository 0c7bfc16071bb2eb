/*
 * Lays out one advert as a page: picture, shading, controls and, below them, the message bar.
 * `useStoryParams` decides which picture is current, how far its time has run and what a tap does;
 * this component only draws that state. The layers are drawn in order, so the gradient covers the
 * picture and the controls lie over both. On the user's own advert there is no message bar, and
 * the frame takes up its space.
 */
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import Animated from 'react-native-reanimated';
import { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Avatar } from '@/components/pictures/Avatar';
import { UPLOAD_URI_PATH } from '@/config/pictures';
import {
  Author,
  AuthorRow,
  Content,
  Frame,
  Login,
  NoPicture,
  Picture,
  RefreshButton,
  SeeAdButton,
  TapZone,
  TapZones,
  TimingRow,
  Title,
} from './Story.styles';
import { StoryGradient } from './StoryGradient';
import { StoryInteraction } from './StoryInteraction';
import { TimingIndicator } from './TimingIndicator';
import { type StoryProps, useStoryParams } from './useStoryParams';

/** A picture is shown whole; a blurred copy fills the rest of the screen. */
const BACKDROP_BLUR = 30;

/** One page of the stories viewer: an advert with its pictures. */
export function Story({ height, close, ...props }: StoryProps & { height: number; close: () => void }) {
  // `height` and `close` are already taken out, so `props` is just what `useStoryParams` expects.
  const { ad, index, currentStoryIndex, stopProgressIndicator } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const story = useStoryParams(props);
  // `currentImage` may be empty, for an advert without pictures; the placeholder icon is drawn
  // then.
  const { currentImage, currentImageIndex, onHold, onLetGo } = story;
  // Shared by the sharp picture and its blurred backdrop, so both name the same file and cache
  // policy. Both are drawn only when `currentImage` is set, so a source made of the bare path is
  // never requested.
  const picture = {
    accessibilityLabel: '',
    source: `${UPLOAD_URI_PATH}${currentImage}`,
    cachePolicy: 'memory-disk',
  } as const;
  // an advert without pictures is shown as long as one picture
  const timedImages = story.images.length ? story.images : [''];

  // The fragment's key remounts both pictures when the image changes, so one picture's state
  // doesn't carry over to the next. After a load error they give way to the retry button, which
  // `z-index` lifts above the content that is drawn later. With three pictures and the second
  // current, the first bar is full, the second moves and the third is empty. The bar and the
  // frame's margin both depend on `isOwnAd`: a page of 740 leaves 682 for the frame and 58 for the
  // bar.
  return (
    <Animated.View style={[{ width: story.width, height }, story.animatedStylesConainer]}>
      <Frame $hasBar={!story.isOwnAd}>
        {currentImage && !story.loadError && (
          <Fragment key={currentImage}>
            <Picture {...picture} contentFit="cover" blurRadius={BACKDROP_BLUR} />
            <Picture
              {...picture}
              testID="story-image"
              contentFit="contain"
              onError={story.onImageError(currentImage)}
            />
          </Fragment>
        )}
        {!currentImage && <NoPicture name="photo" size={72} />}
        <StoryGradient />
        {story.loadError && (
          <RefreshButton aria-label={t('retry')} onPress={story.onPressRefresh}>
            <Icon name="refresh" size={72} color={colors.white} />
          </RefreshButton>
        )}
        <Content pointerEvents="box-none">
          <TimingRow>
            {timedImages.map((name, position) => (
              <TimingIndicator
                key={`${name}${position}`}
                isCurrent={position === currentImageIndex}
                full={position < currentImageIndex}
                progress={story.progress}
              />
            ))}
          </TimingRow>
          <AuthorRow>
            <Author onPress={story.goToProfile}>
              {ad.account?.login && (
                <Avatar testID="story-user-avatar" picture={ad.account.avatar} size={32} />
              )}
              <Login weight="medium" numberOfLines={1}>
                {ad.account?.login}
              </Login>
            </Author>
            <Pressable aria-label={t('actions')} hitSlop={6} onPress={story.onOpenOptions}>
              <Icon name="context" size={32} color={colors.white} />
            </Pressable>
            <Pressable aria-label={t('close')} hitSlop={6} onPress={close}>
              <Icon name="close" size={32} color={colors.white} />
            </Pressable>
          </AuthorRow>
          <TapZones pointerEvents="box-none">
            <TapZone
              testID="story-previous"
              aria-label={t('back')}
              hitSlop={{ left: 16 }}
              onPress={story.onPrevImage}
              onLongPress={onHold}
              onPressOut={onLetGo}
            />
            <TapZone
              testID="story-next"
              aria-label={t('next')}
              hitSlop={{ right: 16 }}
              onPress={story.onNextImage}
              onLongPress={onHold}
              onPressOut={onLetGo}
            />
          </TapZones>
          <Title weight="bold" numberOfLines={3}>
            {ad.title}
          </Title>
          <SeeAdButton text={t('watch_ad')} onPress={story.goToAd} />
        </Content>
      </Frame>
      {!story.isOwnAd && (
        <StoryInteraction
          index={index}
          ad={ad}
          currentStoryIndex={currentStoryIndex}
          stopProgressIndicator={stopProgressIndicator}
        />
      )}
    </Animated.View>
  );
}
