/*
 * The settings row that starts the deletion of the account. A press calls the hook, which either
 * opens the next screen or returns a refusal, and the row shows a spinner meanwhile. A refusal
 * appears in a window whose text contains links to the support's phone and mail.
 */
import { Trans, useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import SettingsItem from '@/components/rows/SettingsItem';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Subtitle1 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import { supportPhone } from '@/config/services';
import { callPhone } from '@/sellers/calls';
import { openSupportMail } from '../openSupportMail';
import { useAccountDeletion } from './useAccountDeletion';

type Props = {
  /** Already translated. */
  title: string;
  /**
   * Handed to the support mail when its link is pressed.
   */
  login: string;
};

export function DeleteAccountItem({ title, login }: Props) {
  const { t } = useTranslation();
  const { open, isOpening, refusal, closeRefusal } = useAccountDeletion();

  // The window is part of the tree before any refusal exists, so its text is rendered once there
  // is a key to translate. The translation refers to the phone link as 0 and to the mail link as
  // 1.
  return (
    <>
      <SettingsItem
        title={title}
        iconName="trash"
        color="error"
        value={isOpening && <LoadingIndicator size="small" />}
        rightArrow
        handlePress={open}
      />
      <CustomModal name={title} modalVisibility={refusal.isShown} setModalVisibility={closeRefusal}>
        <Reason>
          {refusal.text && (
            <Trans
              t={t}
              i18nKey={refusal.text}
              components={[
                <Link key="phone" role="link" onPress={() => callPhone(supportPhone)} />,
                <Link key="mail" role="link" onPress={() => openSupportMail(login)} />,
              ]}
            />
          )}
        </Reason>
        <Close onPress={closeRefusal}>
          <Link weight="medium">Ok</Link>
        </Close>
      </CustomModal>
    </>
  );
}

const Reason = styled(Subtitle1)`
  margin: 24px 24px 16px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * Used for the links in the text and for the word that closes the window.
 */
const Link = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.blue};
`;

/**
 * Gives the short word "Ok" an area of at least 120 by 44 to press.
 */
const Close = styled(Pressable)`
  align-self: center;
  align-items: center;
  justify-content: center;
  min-width: 120px;
  height: 44px;
`;
