import { PaidScreen } from '@/paidServices/PaidScreen';
import { BusinessSettings } from './editor/BusinessSettings';
import { SettingsFooter } from './editor/SettingsFooter';
import { useWeekEditor } from './editor/useWeekEditor';
import { useAutoRepublicationGeneral } from './useAutoRepublicationGeneral';

/** When the chosen adverts rise to the top of their lists by themselves. */
export function AutoRepublicationGeneral() {
  const { loading, error, refetch, ...flow } = useAutoRepublicationGeneral();
  const { editor, footer, failure } = useWeekEditor(flow);

  return (
    <PaidScreen
      title="auto_republication_settings"
      loading={loading}
      error={error}
      refetch={refetch}
      footer={<SettingsFooter {...footer} />}
      footerHeight={130}
      failure={failure}
    >
      <BusinessSettings {...editor} />
    </PaidScreen>
  );
}
