/*
 * Offers the language that isn't in use, ru or ro, as a button. It switches nothing itself: a
 * press hands the choice to the caller's `changeLanguage`.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Languages } from '@/i18n/i18n';

type Props = { changeLanguage: (language: Languages) => void };

export function OnboardingChangeLanguage({ changeLanguage }: Props) {
  const { t, i18n } = useTranslation();
  // Any current language other than ru leads to ru, so only ru offers ro.
  const otherLanguage = i18n.language === Languages.ru ? Languages.ro : Languages.ru;

  return (
    <Row testID="onboarding-change-language">
      <SimpleButton
        testID="onboarding-change-language-button"
        type="tertiary"
        text={t(`onboarding_language_${otherLanguage}`)}
        onPress={() => changeLanguage(otherLanguage)}
      />
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  width: 100%;
  height: 40px;
  margin-top: 16px;
`;
