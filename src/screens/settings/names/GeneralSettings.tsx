import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { useBackButton } from '@/hooks/useBackButton';
import { OfPerson } from '../ownData/OfPerson';
import { GeneralSettingsScreen } from './GeneralSettingsScreen';

export function GeneralSettings() {
  return (
    <SafeAreaViewContainer>
      <Header pageTitle="general" />
      <OfPerson>
        <GeneralSettingsScreen onPressCancel={useBackButton()} />
      </OfPerson>
    </SafeAreaViewContainer>
  );
}
