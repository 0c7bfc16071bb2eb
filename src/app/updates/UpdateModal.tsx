/*
 * Draws the offer of a newer version with one button to accept and one to decline. It keeps no
 * state: the caller shows it through modalVisibility and has to set that to false after either
 * choice, since the buttons only call the handlers.
 */
import { useTranslation } from 'react-i18next';
import SimpleButton from '@/components/buttons/SimpleButton';
import CustomModal from '@/components/windows/CustomModal';
import { UpdateIcon } from '@/illustrations/UpdateIcon';
import { ButtonSlot, Column, Description, Title } from './UpdateDialog.styles';

type Props = { modalVisibility: boolean; handleUpdate: () => void; handleskipVersion: () => void };

export function UpdateModal({ modalVisibility, handleUpdate, handleskipVersion }: Props) {
  const { t } = useTranslation();

  // Closing shares the handler of the skip button, so in UpdatesChecker it too stores the version
  // as declined.
  return (
    <CustomModal modalVisibility={modalVisibility} onCloseAction={handleskipVersion}>
      <Column testID="update-modal">
        <UpdateIcon />
        <Title weight="bold">{t('update_title')}</Title>
        <Description>{t('update_description')}</Description>
        <ButtonSlot>
          <SimpleButton type="primary" text={t('update_action_button')} onPress={handleUpdate} />
        </ButtonSlot>
        <ButtonSlot>
          <SimpleButton type="tertiary" text={t('update_skip_version')} onPress={handleskipVersion} />
        </ButtonSlot>
      </Column>
    </CustomModal>
  );
}
