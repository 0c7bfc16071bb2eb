/*
 * Draws the header of the adverts screen, with the tabs and the button that switches selection
 * mode. The mode is kept in the shared `multiactionState`, and both ways of changing it here also
 * empty the selected adverts.
 */
import { useReactiveVar } from '@apollo/client';
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { animationEasyInOut } from '@/components/animations';
import Header from '@/components/screen/Header';
import { MultiActionIcon } from '@/components/selection/MultiActionIcon';
import { Tabs } from '@/components/tabs/Tabs';
import { IS_IOS } from '@/config/device';
import { multiactionState, selectAdverts } from '@/state/paidServices';

export function MyAdsTabsComponent({ state, descriptors, navigation }: MaterialTopTabBarProps) {
  const { t } = useTranslation();
  const isSelecting = useReactiveVar(multiactionState);

  const handleModal = () => {
    if (IS_IOS) animationEasyInOut();
    // Reads the variable itself, so the toggle starts from the current value and not from the last
    // render's.
    multiactionState(!multiactionState());
    selectAdverts([]);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the selection belongs to the previous tab
  useEffect(() => {
    // The effect also runs on mount, where there is nothing to reset if the mode is off.
    if (!multiactionState()) return;
    multiactionState(false);
    selectAdverts([]);
  }, [state.index]);

  return (
    <Header
      pageTitle="my_ads"
      tabsComponent={<Tabs name={t('my_ads')} {...{ state, descriptors, navigation }} autoWidth />}
      rightComponent={<MultiActionIcon open={isSelecting} onPress={handleModal} />}
    />
  );
}
