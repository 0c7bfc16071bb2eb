/*
 * Joins two hooks into one screen: the first loads the data, and the second turns it into the
 * props of the settings and the footer, along with the failure to show.
 */
import { PaidScreen } from '@/paidServices/PaidScreen';
import { BusinessSettings } from './editor/BusinessSettings';
import { SettingsFooter } from './editor/SettingsFooter';
import { useBusinessAutoRepublicationActions } from './editor/useBusinessAutoRepublicationActions';
import { useAutoRepublicationGeneralActions } from './useAutoRepublicationGeneralActions';

/** The settings of automatic republication for the chosen adverts. */
export function AutoRepublicationGeneral() {
  // loading, error and refetch stay with the screen, and everything else is handed to the editor's
  // hook.
  const { loading, error, refetch, ...flow } = useAutoRepublicationGeneralActions();
  const { editor, footer, failure, isLate } = useBusinessAutoRepublicationActions(flow);

  return (
    <PaidScreen
      title="auto_republication_settings"
      loading={loading}
      error={error}
      refetch={refetch}
      footer={<SettingsFooter {...footer} />}
      footerHeight={130}
      failure={failure}
      isLate={isLate}
    >
      <BusinessSettings {...editor} />
    </PaidScreen>
  );
}
