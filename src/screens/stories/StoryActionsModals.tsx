/*
 * Shows one of two windows for the story in `data`: a bottom sheet with the actions, or the
 * complaint form. `useStoryActionsModal` holds the switch between them, along with the reasons and
 * the state of the complaint. The parent mounts this while a story's options are open, and
 * `onClose` ends that.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SettingsItem from '@/components/rows/SettingsItem';
import CustomBottomSheet from '@/components/sheet/CustomBottomSheet';
import { Body1 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import { AdComplaintModalContent } from './AdComplaintModalContent';
import { type StoryActionsProps, useStoryActionsModal } from './useStoryActionsModal';

/**
 * Dynamic sizing is off, so the sheet keeps this height whatever it contains; rows that don't fit
 * have to be scrolled to.
 */
const SHEET_HEIGHT = 164;

/** The options of a story: share the advert, or report it. */
export function StoryActionsModals(props: StoryActionsProps) {
  const { data, onClose } = props;
  const { t } = useTranslation();
  const actions = useStoryActionsModal(props);
  // `closeComplaintModal` serves the cancel button and the form, while dismissing the window
  // itself calls `onClose`.
  const { complaintModalVisibility, closeComplaintModal } = actions;

  // The sheet is unmounted while the complaint window is visible, so the two are never stacked.
  // The complaint row appears only when `canComplaint` is true.
  return (
    <>
      {!complaintModalVisibility && (
        <CustomBottomSheet
          name={t('actions')}
          snapPoints={[SHEET_HEIGHT]}
          enableDynamicSizing={false}
          onClose={onClose}
        >
          <Actions testID="story-actions-modal-wrapper">
            <Cancel role="button" onPress={onClose}>
              {t('cancel')}
            </Cancel>
            <SettingsItem iconName="share" title={t('share')} handlePress={actions.onPressShare} />
            {actions.canComplaint && (
              <SettingsItem
                testID="button-story-complaint"
                iconName="warning"
                title={t('complaint_ad')}
                color="error"
                handlePress={actions.openComplaintModal}
              />
            )}
          </Actions>
        </CustomBottomSheet>
      )}
      <CustomModal modalVisibility={complaintModalVisibility} setModalVisibility={onClose}>
        <ComplaintCancel role="button" onPress={closeComplaintModal}>
          {t('cancel')}
        </ComplaintCancel>
        <AdComplaintModalContent
          adId={data.id}
          complaintReasons={actions.complaintReasons}
          loading={actions.loading}
          error={actions.error}
          repeat={actions.repeat}
          complaintSent={actions.complaintSent}
          onComplainSubmited={actions.onComplaintSend}
          onClose={closeComplaintModal}
        />
      </CustomModal>
    </>
  );
}

/**
 * The padding is on the content, so it scrolls along with the rows.
 */
const Actions = styled.ScrollView.attrs({
  contentContainerStyle: { paddingHorizontal: 16, paddingVertical: 12 },
})``;

const Cancel = styled(Body1)`
  align-self: flex-end;
  margin-bottom: 12px;
  color: ${({ theme }) => theme.colors.blue};
`;

/**
 * The margin shorthand replaces the inherited bottom margin of 12 with 4; the colour and alignment
 * stay.
 */
const ComplaintCancel = styled(Cancel)`
  margin: 12px 16px 4px;
`;
