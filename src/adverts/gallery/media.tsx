/*
 * Draws the photo and video tiles of an ad's gallery. A photo that can be opened reports its
 * position to the caller, whereas a video opens its own address through openExternal. A locked
 * photo has no press handler at all: it is blurred and lies under a notice. Pictures are
 * positioned absolutely, so icons and notices rendered after them appear on top.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import { Caption2 } from '@/components/text/Typography';
import { DEFAULT_BLUR_RADIUS } from '@/config/limits';
import { openExternal } from '@/routes/openExternal';
import type { MediaItem } from './mediaItems';

/**
 * Picks the member of the MediaItem union with the given type, so a photo tile can rely on
 * previewUrl and a video tile on videoUrl.
 */
type Of<Type extends MediaItem['type']> = Extract<MediaItem, { type: Type }>;

type PhotoProps = {
  item: Of<'image'>;
  /** Counted from one. */
  position: number;
  /** Blurred, and can't be opened. */
  isLocked: boolean;
  /**
   * Gets the position as an argument, so that one function can serve all tiles. A separate closure
   * for each tile would be new on every render and defeat memo.
   */
  onPress: (position: number) => void;
};

/** Shows the small picture of the lists, which is usually cached, until the larger one is loaded. */
export const MediaPhoto = memo(({ item, position, isLocked, onPress }: PhotoProps) => {
  const { t } = useTranslation();
  // Both branches below use this element, so loading and caching are the same for locked and open
  // photos; only the blur differs.
  const picture = (
    <RemoteImage
      source={item.imageUrl}
      placeholder={item.previewUrl}
      placeholderContentFit="cover"
      contentFit="cover"
      cachePolicy="memory-disk"
      blurRadius={isLocked ? DEFAULT_BLUR_RADIUS : 0}
      loading="eager"
      draggable={false}
      style={StyleSheet.absoluteFill}
    />
  );

  // The locked branch is a plain view, so it offers neither a press nor a button label, only the
  // notice.
  return isLocked ? (
    <Fill>
      {picture}
      <UnavailableImageInfo />
    </Fill>
  ) : (
    <PressableFill
      aria-label={`${t('photo')} ${position}`}
      pressedOpacity={0.95}
      onPress={() => onPress(position)}
    >
      {picture}
    </PressableFill>
  );
});

export function MediaVideo({ item }: { item: Of<'video'> }) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  // A video without a thumbnail has an empty imageUrl and shows just the icon on the plain
  // background. The double negation matters: a bare empty string would itself become a child of
  // the view, and React Native accepts strings only inside text.
  return (
    <PressableFill aria-label={t('video')} pressedOpacity={0.85} onPress={() => openExternal(item.videoUrl)}>
      {!!item.imageUrl && (
        <RemoteImage
          source={item.imageUrl}
          contentFit="contain"
          cachePolicy="memory-disk"
          draggable={false}
          style={StyleSheet.absoluteFill}
        />
      )}
      <PlayIcon name="auto_music" size={50} color={colors.white} />
    </PressableFill>
  );
}

/**
 * Stretches over the whole tile, so its translucent layer covers the picture and not just the area
 * behind the words.
 */
function UnavailableImageInfo() {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <Notice>
      <Icon name="eye_hidden" size={48} color={colors.labelColorWhite} />
      <NoticeText weight="medium">{t('available_10_photos')}</NoticeText>
    </Notice>
  );
}

const Fill = styled.View`
  flex: 1;
  overflow: hidden;
  background-color: ${({ theme }) => theme.colors.systemFill1};
`;

/**
 * The centring affects only the play icon, since the pictures are taken out of the layout.
 */
const PressableFill = styled(Pressable)`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.colors.systemFill1};
`;

// the background keeps the white icon visible on light pictures
const PlayIcon = styled(Icon)`
  overflow: hidden;
  line-height: 50px;
  border-radius: 25px;
  background-color: ${({ theme }) => theme.colors.modalOverlay};
`;

// the background keeps the white text readable on light pictures
const Notice = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.colors.modalOverlay};
`;

const NoticeText = styled(Caption2)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColorWhite};
`;
