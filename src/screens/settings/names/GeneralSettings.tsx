/*
 * Frames the form for the first and last name with a header, and passes it the back action for its
 * cancel button.
 */
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { useBackButton } from '@/hooks/useBackButton';
import { GeneralSettingsScreen } from './GeneralSettingsScreen';

export function GeneralSettings() {
  return (
    <SafeAreaViewContainer>
      <Header pageTitle="general" />
      <GeneralSettingsScreen onPressCancel={useBackButton()} />
    </SafeAreaViewContainer>
  );
}
