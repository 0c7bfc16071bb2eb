/*
 * Shows either the sign-in form or the list of connected accounts. `useContent` supplies the
 * accounts and the handlers, and `useShowsForm` chooses between the two views. From the list the
 * user can switch to an account, remove one, or open the login screen for another. The login to
 * remove is state shared by the rows and the dialog: a row's button sets it, which opens the
 * dialog, and the dialog empties it again.
 */
import { Trans, useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import Header from '@/components/screen/Header';
import { ZidaveZa } from '@/illustrations/ZidaveZa';
import { settings } from '@/platform/settings';
import { AccountItem, AddAcountItem } from '@/screens/account/AccountItem';
import { LoginModule } from '@/screens/account/signIn/LoginModule';
import {
  AccountServiceMark,
  Box,
  CreateAccount,
  EnterIn,
  EnterRow,
  LegalLink,
  LegalText,
  Page,
} from './AccountsContent.styles';
import { DeleteModal } from './DeleteModal';
import { useContent } from './useContent';
import { useShowsForm } from './useShowsForm';

/**
 * `afterCallback` takes two ways: the form gets it as it is, while for the list `useContent` hands
 * it to `leaveScreen`.
 */
export function AccountsContent({ afterCallback }: { afterCallback?: () => void }) {
  const { t } = useTranslation();
  // Called here and not in `Accounts`, because the number of accounts is needed to choose the
  // view.
  const content = useContent(afterCallback);
  const showsForm = useShowsForm(!content.connectedAccounts.length);

  return (
    <>
      <Header name={showsForm ? undefined : t('choose_another_account')} />
      {showsForm ? <LoginModule afterCallback={afterCallback} /> : <Accounts {...content} />}
    </>
  );
}

/**
 * A login is the key of its row and also the value given to the handlers, so it has to be unique
 * in the list. When the maximum is reached, the row for adding an account disappears, while the
 * link for creating one stays, greyed out and without a handler.
 */
function Accounts({
  modalAccountLogin,
  setModalAccountLogin,
  connectedAccounts,
  loading,
  selectedAccount,
  isMoreAccountsAllowed,
  handleSelectAccount,
  handleDelete,
  handleAddAccount,
  handleCreateNewAccount,
  handleTerms,
  handlePolicy,
}: ReturnType<typeof useContent>) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  // `isSelected` isn't passed, so the rows count as buttons and not as radio buttons. The
  // `hitSlop` of 10 on each side lets the 24px icon react on about 44px. The keys 1 and 2 of the
  // legal links have to match the numbered parts of the translated text.
  return (
    <Page>
      <Box>
        <AccountServiceMark>
          <ZidaveZa />
        </AccountServiceMark>
        <EnterRow>
          <EnterIn weight="medium">{t('enter_in')}</EnterIn>
          <RemoteImage
            source={settings.SITE_WORD_MARK_URL}
            contentFit="contain"
            style={{ width: 45, height: 30 }}
          />
        </EnterRow>
        <ScrollView showsVerticalScrollIndicator={false}>
          {connectedAccounts.map(({ login, avatar }) => (
            <AccountItem
              key={login}
              title={login}
              avatar={avatar}
              onPress={handleSelectAccount}
              isLoading={loading && login === selectedAccount}
              RightComponent={
                <Pressable
                  testID="delete-account-icon"
                  aria-label={`${t('remove')}: ${login}`}
                  hitSlop={10}
                  onPress={() => handleDelete(login)}
                >
                  <Icon name="context" size={24} color={colors.labelColor2} />
                </Pressable>
              }
            />
          ))}
        </ScrollView>
        {isMoreAccountsAllowed && <AddAcountItem onPress={handleAddAccount} />}
        <CreateAccount
          role="button"
          aria-disabled={!isMoreAccountsAllowed}
          onPress={isMoreAccountsAllowed ? handleCreateNewAccount : undefined}
          style={{ color: isMoreAccountsAllowed ? colors.blue : colors.labelColor3 }}
        >
          {t('create_new_account')}
        </CreateAccount>
      </Box>
      <LegalText>
        <Trans
          i18nKey="agree_terms_and_policy"
          components={{
            1: <LegalLink testID="agree-terms" role="link" onPress={handleTerms} />,
            2: <LegalLink testID="agree-policy" role="link" onPress={handlePolicy} />,
          }}
        />
      </LegalText>
      <DeleteModal modalAccountLogin={modalAccountLogin} setModalAccountLogin={setModalAccountLogin} />
    </Page>
  );
}
