import { useNavigation } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useCallback, useContext, useEffect } from 'react';
import { ScreenNamesEnum } from '@/config/screenNames';
import { styleNavigationBar } from '@/platform/navigationBar';
import { useScreenParams } from '@/routes/useScreenParams';
import { UserPreferenciesContext } from '@/state/contexts';
import { ZoomGallery } from './ZoomGallery';

const noPictures: string[] = [];

/** Pictures over the whole screen, above the one that they were opened from. */
export function SliderScreen() {
  const navigation = useNavigation();
  const { isDarkMode } = useContext(UserPreferenciesContext);
  const {
    imageItems = noPictures,
    sliderIndex = 1,
    setSliderIndex,
    imagesLoadingCache,
  } = useScreenParams(ScreenNamesEnum.SUBCATEGORY_AD_PHOTO);

  useEffect(() => {
    styleNavigationBar(true);
    return () => styleNavigationBar(isDarkMode);
  }, [isDarkMode]);

  // a drag and the button may both lead out, and only this screen is to be left
  const close = useCallback(() => {
    if (navigation.isFocused()) navigation.goBack();
  }, [navigation]);

  return (
    <>
      <StatusBar style="light" />
      <ZoomGallery
        images={imageItems}
        parentIndex={sliderIndex}
        onClose={close}
        onChangeIndex={setSliderIndex}
        imagesLoadingCache={imagesLoadingCache}
      />
    </>
  );
}
