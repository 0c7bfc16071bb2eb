/*
 * Draws the connected accounts as a radio group in a bottom sheet, with rows for adding an account
 * and for logging out. `MultiAccountingModal` provides the sheet, and `Content` is a component of
 * its own because `useBottomSheet` works only inside one. The state and the handlers come from
 * `useContent`. A press marks its row and shows it loading at once, before the switch has
 * succeeded.
 */
import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { LogOutModal } from '@/account/LogOutModal';
import Icon from '@/components/Icon';
import { ScreenName } from '@/components/screen/ScreenName';
import CustomBottomSheet from '@/components/sheet/CustomBottomSheet';
import { SheetCancel } from '@/components/sheet/SheetCancel';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { CONNECTED_ACCOUNTS_MAX_AMOUNT } from '@/platform/account/sessionState';
import { AccountItem, AddAcountItem, LogOutItem } from '@/screens/account/AccountItem';
import { useContent } from './useContent';

/** Switches between the connected accounts. */
export function MultiAccountingModal() {
  const { t } = useTranslation();
  const leaveScreen = useLeaveScreen();

  return (
    <CustomBottomSheet name={t('choose_another_account')} isScrollable onClose={leaveScreen}>
      <Content />
    </CustomBottomSheet>
  );
}

function Content() {
  const { t } = useTranslation();
  // Closes the sheet itself and is what runs after a successful switch; `onClose` below goes back
  // in the navigation instead.
  const { close } = useBottomSheet();
  const {
    showLogOutModal,
    setShowLogOutModal,
    selectedAccount,
    connectedAccounts,
    loading,
    onClose,
    handleAddAccount,
    handleLogOut,
    handleSelectAccount,
  } = useContent(close);

  // Both the keys and the mark rely on the login, so it must be unique among the connected
  // accounts. While a switch is running, `selectedAccount` is the pressed row and not yet the
  // current user. The row for adding an account disappears once `CONNECTED_ACCOUNTS_MAX_AMOUNT` is
  // reached.
  return (
    <Body>
      <ScreenName>{t('choose_another_account')}</ScreenName>
      <SheetCancel />
      <View role="radiogroup" aria-label={t('choose_another_account')}>
        {connectedAccounts.map(({ login, avatar }) => (
          <AccountItem
            key={login}
            title={login}
            avatar={avatar}
            onPress={handleSelectAccount}
            isSelected={login === selectedAccount}
            isLoading={loading && login === selectedAccount}
            RightComponent={<SelectMark isSelected={login === selectedAccount} />}
          />
        ))}
      </View>
      {connectedAccounts.length < CONNECTED_ACCOUNTS_MAX_AMOUNT && (
        <AddAcountItem onPress={handleAddAccount} />
      )}
      <LogOutItem onPress={handleLogOut} />
      <LogOutModal
        allAccounts
        showLogOutModal={showLogOutModal}
        setShowLogOutModal={setShowLogOutModal}
        onClose={onClose}
      />
    </Body>
  );
}

/**
 * The empty box is a ready icon, while the checked one is composed of a blue square and a white
 * tick.
 */
function SelectMark({ isSelected }: { isSelected: boolean }) {
  const { colors } = useTheme();

  if (!isSelected) return <Icon name="checkbox_off" size={24} color={colors.labelColor4} />;
  return (
    <Mark>
      <Icon name="confirm-2" size={17} color={colors.white} />
    </Mark>
  );
}

const Body = styled.View`
  padding: 16px 16px 32px;
`;

/**
 * The 17 px tick leaves 2.5 px free on each side of this 22 px square.
 */
const Mark = styled.View`
  width: 22px;
  height: 22px;
  align-items: center;
  justify-content: center;
  border-radius: 6px;
  background-color: ${({ theme }) => theme.colors.blue};
`;
