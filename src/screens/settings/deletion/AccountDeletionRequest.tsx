/*
 * The page where the user agrees to the rules and sends the request for deletion. The checkbox
 * holds the consent, and the button depends on it as well as on the running request.
 */
import { useState } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Consent } from '@/components/forms/Consent';
import { Body2 } from '@/components/text/Typography';
import { DeletionConfirmed } from '@/illustrations/AccountDeletion';
import { openRules } from '@/routes/openRules';
import { DeleteButton, DeletionPage, DeletionText } from './DeletionPage';
import { useDeletionRequest } from './useDeletionRequest';

export const AccountDeletionRequest = () => (
  <DeletionPage picture={<DeletionConfirmed />}>
    <Request />
  </DeletionPage>
);

function Request() {
  const { t } = useTranslation();
  // Lives in this component alone, so the user has to agree anew whenever the page is mounted
  // again.
  const [isAgreed, setIsAgreed] = useState(false);
  const { send, isSending } = useDeletionRequest();

  // The translation refers to the three components by their position, 0 to 2, so their order must
  // match its tags. The button is active with consent given and no request under way.
  return (
    <>
      <DeletionText>{t('account_deletion_text_2')}</DeletionText>
      <Consent label={t('rules_agree')} isGiven={isAgreed} onToggle={() => setIsAgreed(!isAgreed)}>
        <Trans
          i18nKey="account_deletion_checkbox_text"
          components={[
            <Blue key="rules" role="link" onPress={() => openRules()} />,
            <Blue key="site" />,
            <Red key="required" />,
          ]}
        />
      </Consent>
      <DeleteButton isActive={isAgreed && !isSending} onPress={send} />
    </>
  );
}

/**
 * The shared base of both coloured parts, which keeps their size equal.
 */
const ConsentText = styled(Body2)`
  font-size: 13px;
`;

const Blue = styled(ConsentText)`
  color: ${({ theme }) => theme.colors.blue};
`;

const Red = styled(ConsentText)`
  color: ${({ theme }) => theme.colors.red};
`;
