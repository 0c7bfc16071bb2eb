import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import Header from '@/components/screen/Header';
import { RightButton } from '@/components/screen/RightButton';
import { Tabs } from '@/components/tabs/Tabs';
import type { TextKey } from '@/i18n/textOf';

/** The height of this header, for the forms below it. */
export const HEIGHT_WITH_TABS = 100;

type Props = MaterialTopTabBarProps & {
  /** For screen readers: all these screens show the same title. */
  name: TextKey;
  withEditMode?: boolean;
};

/** The header of account data in tabs. Its edit mode applies to the visible tab. */
export function SettingsTabsComponent({ name, withEditMode = false, ...bar }: Props) {
  const { t } = useTranslation();
  const [isEditing, setIsEditing] = useState(false);
  const { state, navigation } = bar;
  const shown = state.routes[state.index];

  useEffect(() => {
    const { editMode = false } = (shown?.params ?? {}) as { editMode?: boolean };
    if (!withEditMode || !shown || editMode === isEditing) return;
    navigation.dispatch({ ...CommonActions.setParams({ editMode: isEditing }), source: shown.key });
  }, [withEditMode, isEditing, shown, navigation]);

  return (
    <Header
      name={t(name)}
      pageTitle="settings"
      tabsComponent={<Tabs {...bar} name={t(name)} />}
      rightComponent={
        withEditMode && (
          <RightButton
            aria-label={t(isEditing ? 'close' : 'edit')}
            icon={isEditing ? 'close_2p' : 'edit_2p'}
            action={() => setIsEditing(!isEditing)}
          />
        )
      }
    />
  );
}
