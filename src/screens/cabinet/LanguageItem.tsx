/*
 * Shows a settings row with the current language code and, on a press, a modal with one button per
 * language. The state and handlers live in useLanguageItem, while LanguageItem only draws them.
 * Choosing another language goes through changeLangGlobally, a loading state and a zero timeout to
 * switchTo, which changes the language, closes the modal and opens the home screen.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { useChangeLanguage } from '@/account/useChangeLanguage';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { ActionButton } from '@/components/buttons/ActionButton';
import SettingsItem from '@/components/rows/SettingsItem';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Body2 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import { ScreenNamesEnum } from '@/config/screenNames';
import { Languages } from '@/i18n/i18n';
import { openRoute } from '@/routes/openRoute';
import { reportCabinetClick } from './reportCabinetClick';

const { MAIN_TABS, HOME_TAB, HOME } = ScreenNamesEnum;

/** The language of the app, and the choice of another one. */
export function LanguageItem() {
  const { t, i18n } = useTranslation();
  const { isOpen, setIsOpen, isSwitching, toggle, changeLangGlobally } = useLanguageItem();

  return (
    <>
      <SettingsItem
        title={t('language')}
        iconName="language_1"
        value={<Code>{i18n.language.toUpperCase()}</Code>}
        rightArrow
        handlePress={toggle}
      />
      <CustomModal
        name={t('language')}
        modalVisibility={isOpen}
        setModalVisibility={setIsOpen}
        withCloseButton
      >
        <Options role="radiogroup" aria-label={t('language')}>
          {isSwitching ? (
            <LoadingIndicator size="small" />
          ) : (
            Object.values(Languages).map((language) => (
              <ActionButton
                key={language}
                text={t(language)}
                selected={language === i18n.language}
                onPress={changeLangGlobally(language)}
              />
            ))
          )}
        </Options>
      </CustomModal>
    </>
  );
}

function useLanguageItem() {
  const { language: current } = useTranslation().i18n;
  const changeLanguage = useChangeLanguage();
  const [isOpen, setIsOpen] = useState(false);
  const [isSwitching, setIsSwitching] = useState(false);

  const toggle = () => {
    setIsOpen(!isOpen);
    reportCabinetClick(AnalyticsLocationsEnum.CABINET_LANGUAGE);
  };

  // Runs after the loading indicator has been requested. The modal closes and the home screen
  // opens only once changeLanguage has resolved, so the success event isn't reported for a switch
  // still under way.
  const switchTo = async (language: Languages) => {
    await changeLanguage(language);
    setIsSwitching(false);
    setIsOpen(false);
    openRoute([MAIN_TABS, HOME_TAB, HOME]);
    reportCabinetClick(AnalyticsLocationsEnum.CABINET_LANGUAGE_SUCCESS);
  };

  // Takes the language and returns the press handler, so calling it while rendering changes
  // nothing yet. With 'ro' current, for instance, a press on 'ro' only closes the modal: no
  // loading state, no navigation and no success event.
  const changeLangGlobally = (language: Languages) => () => {
    if (language === current) {
      setIsOpen(false);
      return;
    }
    setIsSwitching(true);
    // changing the language re-renders every screen, so let the loading indicator appear first
    setTimeout(() => switchTo(language), 0);
  };

  return { isOpen, setIsOpen, isSwitching, toggle, changeLangGlobally };
}

const Code = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

/**
 * The minimum height keeps room in the modal when the small loading indicator replaces the
 * buttons.
 */
const Options = styled.View`
  min-height: 96px;
  margin: 0 16px 30px;
`;
