/*
 * Shows the first file of a message as a square thumbnail and opens the gallery with all files
 * that have a URL. The time and the read tick lie in a corner of the picture, because the bubble's
 * own foot stays empty for images. The pressable carries the whole label for screen readers, built
 * from the word for a photo and the facts of `useMessageLabel`.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import type { ChatMessage } from '@/api/rest/chat';
import { Pressable } from '@/components/Pressable';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import { Caption1 } from '@/components/text/Typography';
import type { ImagesLoadingCache } from '@/config/pictures';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { ReadTick } from './ReadTick';
import { useMessageLabel } from './useMessageLabel';

export function PictureMessage({ message, time }: { message: ChatMessage; time: string }) {
  const { t } = useTranslation();
  // The ref itself is passed on, not its `current`, so every opening of the gallery from this
  // mounted message shares one cache object.
  const imagesLoadingCache: ImagesLoadingCache = useRef({});
  const label = useMessageLabel(message, time);
  const files = message.files ?? [];

  const openGallery = () => {
    // `?? []` makes `flatMap` drop files that are null or have no URL: `[{ url: 'a' }, null]`
    // gives `['a']`. If none is left, a press does nothing.
    const imageItems = files.flatMap((file) => file?.url ?? []);
    if (imageItems.length)
      openRoute(ScreenNamesEnum.SUBCATEGORY_AD_PHOTO, { imageItems, sliderIndex: 1, imagesLoadingCache });
  };

  return (
    <Pressable aria-label={`${t('photo')}, ${label}`} onPress={openGallery}>
      <Picture source={files[0]?.thumbnail_url} contentFit="cover" />
      <Corner>
        {message.direction === 'outgoing' && <ReadTick {...message} isOnPicture />}
        <Time>{time}</Time>
      </Corner>
    </Pressable>
  );
}

const Picture = styled(RemoteImage)`
  width: 150px;
  height: 150px;
  border-radius: 15px;
  background-color: ${({ theme }) => theme.colors.systemFill1};
`;

const Corner = styled.View`
  position: absolute;
  right: 6px;
  bottom: 6px;
  flex-direction: row;
  align-items: center;
  gap: 4px;
  padding: 0 6px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.modalOverlay};
`;

const Time = styled(Caption1)`
  color: ${({ theme }) => theme.colors.labelColorWhite};
`;
