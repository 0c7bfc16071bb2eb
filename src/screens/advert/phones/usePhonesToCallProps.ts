import { useSharedValue } from 'react-native-reanimated';
import { AnalyticsActionsEnum, AnalyticsEventsEnum } from '@/analytics/events';
import { addPersistAnalyticsCreationAdData } from '@/analytics/funnels';
import { copyText } from '@/platform/clipboard';
import { callPhone } from '@/sellers/calls';

/** Calls or copies a number. Both report the parameters of the button that opened the sheet, which analytics has kept. */
export function usePhonesToCallProps() {
  const showToastInformation = useSharedValue(false);

  const report = (type: 'by_number' | 'copy_number') =>
    addPersistAnalyticsCreationAdData(AnalyticsEventsEnum.PHONE_CALL_CLICK, {
      action: AnalyticsActionsEnum.SUCCESS,
      type,
    });

  const onPhoneSelect = (phone: string) => () => {
    report('by_number');
    callPhone(phone);
  };

  const onPressCopy = (phone: string) => async () => {
    await copyText(`+${phone}`);
    showToastInformation.set(true);
    report('copy_number');
  };

  return { onPhoneSelect, onPressCopy, showToastInformation };
}
