/*
 * Gathers small controls that share one gallery section: radio buttons, rows, action buttons, text
 * inputs and an alert. One radio button is live through local state, and the other handlers do
 * nothing. The gallery picks the section up through `entry`.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { ActionButton } from '@/components/buttons/ActionButton';
import RadioButton from '@/components/buttons/RadioButton';
import StyledTextInput from '@/components/forms/StyledTextInput';
import { CategoriesListItem } from '@/components/rows/CategoriesListItem';
import SettingsItem from '@/components/rows/SettingsItem';
import { Body2 } from '@/components/text/Typography';
import Alert from '@/components/windows/Alert';
import { Case } from './Case';

const nothing = () => {};

function Cases() {
  const { t } = useTranslation();
  // Drives the first radio button alone, so that a press shows both of its looks. The second one
  // is fixed as not selected and has no handler.
  const [isSelected, setIsSelected] = useState(true);

  // The text inputs get `defaultValue` rather than `value`, so they keep what is typed without any
  // state here. The rows are given with and without a value, an icon and a handler, and the second
  // category has a long title to show how it fits.
  return (
    <>
      <Case name="RadioButton">
        <RadioButton
          isSelected={isSelected}
          onPress={() => setIsSelected(!isSelected)}
          accessibilityLabel={t('agree')}
        />
        <RadioButton isSelected={false} accessibilityLabel={t('agree')} />
      </Case>
      <Case name="SettingsItem">
        <SettingsItem
          title={t('wallet')}
          iconName="wallet-2"
          value={<Grey>1 250 MDL</Grey>}
          rightArrow
          handlePress={nothing}
        />
        <SettingsItem title={t('logout')} iconName="output" color="error" handlePress={nothing} />
        <SettingsItem title={t('language')} />
      </Case>
      <Case name="ActionButton">
        <ActionButton text="Română" selected onPress={nothing} />
        <ActionButton text="Русский" selected={false} onPress={nothing} />
      </Case>
      <Case name="CategoriesListItem">
        <CategoriesListItem item={{ id: 1, title: { translated: t('all_categories') } }} onPress={nothing} />
        <CategoriesListItem
          item={{ id: 2, title: { translated: t('onboarding_home_1_description') } }}
          onPress={nothing}
        />
      </Case>
      <Case name="StyledTextInput: empty, filled, wrong">
        <Column>
          <StyledTextInput placeholder={t('email')} />
          <StyledTextInput placeholder={t('email')} defaultValue="ana@tavlo.example" />
          <StyledTextInput placeholder={t('email')} defaultValue="ana@" hasError />
        </Column>
      </Case>
      <Case name="Alert">
        <Alert text={t('onboarding_home_1_description')} />
      </Case>
    </>
  );
}

const Grey = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

/**
 * Sets the three inputs apart, since they have no margins of their own.
 */
const Column = styled.View`
  gap: 8px;
`;

export const entry = { title: 'Controls', Cases };
