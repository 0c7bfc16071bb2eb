/*
 * Lists the numbers from the screen's parameters in a bottom sheet and confirms copying with a
 * toast. `usePhonesToCallProps` makes the two handlers for each number and owns the shared value
 * that shows the toast.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { ScreenName } from '@/components/screen/ScreenName';
import CustomBottomSheet from '@/components/sheet/CustomBottomSheet';
import { SheetCancel } from '@/components/sheet/SheetCancel';
import ToastNotification from '@/components/windows/ToastNotification';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { useScreenParams } from '@/routes/useScreenParams';
import { PhoneNumberItem } from './PhoneNumberItem';
import { usePhonesToCallProps } from './usePhonesToCallProps';

/**
 * One row of `PhoneNumberItem`: an icon of 24 with a padding of 12 above and below is 48, and the
 * top margin adds 4. It has to follow changes in that layout.
 */
const PHONE_HEIGHT = 52;
/** The sheet's height without its numbers: the toast is shown above the sheet. */
const SHEET_FRAME = 100;

/** A sheet with the seller's numbers, to call or to copy. It stays open until the user closes it. */
export function PhonesToCallModal() {
  const { t } = useTranslation();
  const leaveScreen = useLeaveScreen();
  const { onPhoneSelect, onPressCopy, showToastInformation } = usePhonesToCallProps();
  const { phones } = useScreenParams(ScreenNamesEnum.PHONES_TO_CALL_MODAL);

  // The toast is a sibling of the sheet, so its offset is computed: two numbers give -100 - 2 * 52
  // = -204. It receives the shared value itself, so copying a number doesn't render the sheet
  // again. The numbers also serve as keys, so they must differ from each other.
  return (
    <>
      <CustomBottomSheet name={t('supportCall')} isScrollable onClose={() => leaveScreen()}>
        <Body>
          <ScreenName>{t('supportCall')}</ScreenName>
          <SheetCancel mb={8} />
          {phones.map((phone) => (
            <PhoneNumberItem
              key={phone}
              phone={phone}
              onPress={onPhoneSelect(phone)}
              onCopyPress={onPressCopy(phone)}
            />
          ))}
        </Body>
      </CustomBottomSheet>
      <ToastNotification
        message={t('number_copied')}
        showToast={showToastInformation}
        bottomOffset={-SHEET_FRAME - phones.length * PHONE_HEIGHT}
      />
    </>
  );
}

const Body = styled.View`
  padding: 12px 12px 44px;
  border-radius: 16px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
