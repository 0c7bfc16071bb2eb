/*
 * Explains the deletion and links to the rules. The button sends nothing, it just leads to the
 * page where the request is made. Trans puts the link in place of the tag numbered 0 in the
 * translated text.
 */
import { Trans } from 'react-i18next';
import styled from 'styled-components/native';
import { Subtitle1 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { DeletionOffered } from '@/illustrations/AccountDeletion';
import { openRoute } from '@/routes/openRoute';
import { openRules } from '@/routes/openRules';
import { DeleteButton, DeletionPage, DeletionText } from './DeletionPage';

export const AccountDeletionInfo = () => (
  <DeletionPage picture={<DeletionOffered />}>
    <DeletionText>
      <Trans
        i18nKey="account_deletion_text_1"
        components={[<Link key="rules" role="link" onPress={() => openRules()} />]}
      />
    </DeletionText>
    <DeleteButton onPress={() => openRoute(ScreenNamesEnum.ACCOUNT_DELETION_REQUEST)} />
  </DeletionPage>
);

const Link = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.blue};
`;
