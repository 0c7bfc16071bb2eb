import { OfPerson } from '@/account/OfPerson';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { openRules } from '@/routes/openRules';
import { PhotoScreen } from './PhotoScreen';

export const UserPhoto = () => (
  <SafeAreaViewContainer>
    <Header pageTitle="photo" />
    <OfPerson>
      <PhotoScreen onPressRules={() => openRules()} />
    </OfPerson>
  </SafeAreaViewContainer>
);
