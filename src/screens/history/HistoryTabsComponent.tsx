/*
 * Draws the header of the history screen: page title, tabs and, where the open tab can be cleared,
 * a trash button with its confirmation dialog. The index of the open tab drives both the button
 * and the hook that does the clearing. The button only opens the dialog; the request starts when
 * the user confirms there.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useTranslation } from 'react-i18next';
import Header from '@/components/screen/Header';
import { RightButton } from '@/components/screen/RightButton';
import { Tabs } from '@/components/tabs/Tabs';
import { TestIdsEnum } from '@/components/testIds';
import ConfirmModal from '@/components/windows/ConfirmModal';
import { useHistoryTabsProps } from './useHistoryTabsProps';

/** For each tab. The events of the third one can't be cleared. */
const clearButtons = [TestIdsEnum.HISTORY_ADS_DELETE_BUTTON, TestIdsEnum.HISTORY_SEARCHES_DELETE_BUTTON];

export function HistoryTabsComponent({ state, descriptors, navigation }: MaterialTopTabBarProps) {
  const { t } = useTranslation();
  const { visibility, setVisibility, clear, loading } = useHistoryTabsProps(state.index);
  // For the third tab the index 2 is past the end of the array, so this is undefined and both the
  // button and the dialog are left out.
  const clearButton = clearButtons[state.index];

  return (
    <>
      <Header
        pageTitle="my_history"
        tabsComponent={<Tabs name={t('my_history')} {...{ state, descriptors, navigation }} />}
        rightComponent={
          clearButton && (
            <RightButton
              icon="trash"
              aria-label={`${t('remove')}: ${t('my_history')}`}
              action={() => setVisibility(true)}
              testID={clearButton}
            />
          )
        }
      />
      {clearButton && (
        <ConfirmModal
          visibility={visibility}
          setVisibility={setVisibility}
          text={t('clear_history')}
          loading={loading}
          onConfirm={clear}
        />
      )}
    </>
  );
}
