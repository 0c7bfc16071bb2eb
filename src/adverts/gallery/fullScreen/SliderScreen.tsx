/*
 * Shows the pictures from the route parameters in a modal dialog that fills the screen.
 * ZoomGallery draws the pages and reports page changes to the opener's setSliderIndex, so the
 * opener can follow along. In the other direction, sideways keyboard moves reach the gallery
 * through the pages ref. The gallery, the modal window and the accessibility escape share one
 * close callback.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useCallback, useContext, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import { ScreenName } from '@/components/screen/ScreenName';
import { ScreenNamesEnum } from '@/config/screenNames';
import { moveSideways } from '@/platform/keyboard';
import { useModalWindow } from '@/platform/modalWindow';
import { styleNavigationBar } from '@/platform/navigationBar';
import { useScreenParams } from '@/routes/useScreenParams';
import { UserPreferenciesContext } from '@/state/contexts';
import { type GalleryPages, ZoomGallery } from './ZoomGallery';

/**
 * A single array for the whole module: a literal in the default below would be a new array on each
 * render and would make ZoomGallery rebuild its renderItem.
 */
const noPictures: string[] = [];

/** The full-screen gallery. */
export function SliderScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isDarkMode } = useContext(UserPreferenciesContext);
  const {
    imageItems = noPictures,
    sliderIndex = 1,
    setSliderIndex,
    imagesLoadingCache,
  } = useScreenParams(ScreenNamesEnum.SUBCATEGORY_AD_PHOTO);

  // Passes true while the gallery is open. If isDarkMode changes meanwhile, the cleanup runs with
  // the old value and the effect then passes true again.
  useEffect(() => {
    styleNavigationBar(true);
    return () => styleNavigationBar(isDarkMode);
  }, [isDarkMode]);

  // a drag and the button may both call this: go back only once
  const close = useCallback(() => {
    if (navigation.isFocused()) navigation.goBack();
  }, [navigation]);
  const window = useRef<View>(null);
  const pages = useRef<GalleryPages>(null);
  useModalWindow({ window, isOpen: useIsFocused(), isBlocking: true, close });

  return (
    <Window
      ref={window}
      role="dialog"
      aria-label={t('photo')}
      aria-modal
      tabIndex={-1}
      onAccessibilityEscape={close}
      {...moveSideways((step) => pages.current?.turn(step))}
    >
      <StatusBar style="light" />
      <ScreenName>{t('photo')}</ScreenName>
      <ZoomGallery
        ref={pages}
        images={imageItems}
        parentIndex={sliderIndex}
        onClose={close}
        onChangeIndex={setSliderIndex}
        imagesLoadingCache={imagesLoadingCache}
      />
    </Window>
  );
}

const Window = styled.View`
  flex: 1;
  outline-style: solid;
  outline-width: 0;
`;
