/*
 * Fills a modal with an icon, two texts and one button, all fed by useVersionData, and keeps no
 * state of its own. The modal is given no close action here, unlike the one in UpdateModal.
 */
import SimpleButton from '@/components/buttons/SimpleButton';
import CustomModal from '@/components/windows/CustomModal';
import { HardUpdateIcon } from '@/illustrations/HardUpdateIcon';
import { ButtonSlot, Column, Description, Title } from './UpdateDialog.styles';
import { useVersionData } from './useVersionData';

/** Blocks the app until it is updated, since the server no longer supports this version. */
export function HardUpdateModal() {
  const { notVisible, title, subtitle, titleButton, onPressUpdate } = useVersionData();

  // Also true while the query runs or after it has failed, so a slow or missing answer shows no
  // dialog.
  if (notVisible) return null;

  return (
    <CustomModal modalVisibility>
      <Column testID="hard-update-modal">
        <HardUpdateIcon style={{ marginBottom: 24 }} />
        <Title weight="bold">{title}</Title>
        <Description>{subtitle}</Description>
        <ButtonSlot>
          <SimpleButton type="primary" big text={titleButton ?? ''} onPress={onPressUpdate} />
        </ButtonSlot>
      </Column>
    </CustomModal>
  );
}
