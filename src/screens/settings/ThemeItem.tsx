/*
 * Shows the current theme in a settings row and lets the user choose another in a window. A choice
 * is stored first, then put into the shared context, and only then does the window close. The
 * context value drives both the row's short text and the selected option.
 */
import { useContext, useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { ActionButton } from '@/components/buttons/ActionButton';
import SettingsItem from '@/components/rows/SettingsItem';
import { Body2 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import { textOf } from '@/i18n/textOf';
import { type AppTheme, UserPreferenciesContext } from '@/state/contexts';
import { setUserDefinedTheme } from '@/state/storedPreferences';

/**
 * The order here is the order of the options. Each value is also part of two text keys: 'dark'
 * needs theme_dark for its option and theme_short_dark for the row.
 */
const themes: AppTheme[] = ['system', 'light', 'dark'];

export function ThemeItem() {
  const { t } = useTranslation();
  const { appTheme, setAppTheme } = useContext(UserPreferenciesContext);
  const [isOpen, setIsOpen] = useState(false);

  // When storing fails, the window stays open with the old theme still selected, so the user can
  // press again.
  const choose = async (theme: AppTheme) => {
    try {
      await setUserDefinedTheme(theme);
    } catch {
      // a choice that wasn't stored would be lost at the next start
      return;
    }
    // Runs only after the store succeeded, so the theme on screen doesn't get ahead of the stored
    // one.
    setAppTheme(theme);
    setIsOpen(false);
  };

  return (
    <>
      <SettingsItem
        title={t('theme')}
        value={<Choice>{textOf(t, `theme_short_${appTheme}`)}</Choice>}
        rightArrow
        handlePress={() => setIsOpen(true)}
      />
      <CustomModal name={t('theme')} modalVisibility={isOpen} setModalVisibility={setIsOpen} withCloseButton>
        <Options role="radiogroup" aria-label={t('theme')}>
          {themes.map((theme) => (
            <ActionButton
              key={theme}
              text={t(`theme_${theme}`)}
              selected={theme === appTheme}
              onPress={() => choose(theme)}
            />
          ))}
        </Options>
      </CustomModal>
    </>
  );
}

const Choice = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Options = styled.View`
  margin: 0 16px 30px;
`;
