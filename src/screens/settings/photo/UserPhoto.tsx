/*
 * Puts a header above the photo form and opens the rules when the form's rules text is pressed.
 */
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { openRules } from '@/routes/openRules';
import { PhotoScreen } from './PhotoScreen';

export const UserPhoto = () => (
  <SafeAreaViewContainer>
    <Header pageTitle="photo" />
    <PhotoScreen onPressRules={() => openRules()} />
  </SafeAreaViewContainer>
);
