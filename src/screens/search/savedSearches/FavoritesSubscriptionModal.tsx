/*
 * Shows a bottom sheet, as a screen of its own, with the actions for one saved search. The search
 * and the callbacks that change it arrive as screen parameters, so saving and deleting are done by
 * the screen that opened this one. Closing the sheet leaves the screen.
 */
import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SettingsItem from '@/components/rows/SettingsItem';
import { ScreenName } from '@/components/screen/ScreenName';
import CustomBottomSheet from '@/components/sheet/CustomBottomSheet';
import { Subtitle1 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { useScreenParams } from '@/routes/useScreenParams';
import { EditSavedSearch } from './EditSavedSearch';
import { useFavoritesSubscriptionModal } from './useFavoritesSubscriptionModal';

/** The options of a saved search: edit and delete. */
export function FavoritesSubscriptionModal() {
  const { t } = useTranslation();
  const leaveScreen = useLeaveScreen();

  return (
    <CustomBottomSheet name={t('edit_subsription')} isScrollable onClose={leaveScreen}>
      <Content />
    </CustomBottomSheet>
  );
}

/**
 * Separate from the sheet because `useBottomSheet` works only in components rendered inside it.
 */
function Content() {
  const { t } = useTranslation();
  const { close } = useBottomSheet();
  const { subscriptionId, subscriptionTitle, handleSubscribe, handleDelete } = useScreenParams(
    ScreenNamesEnum.FAVORITES_SUBSCRIPTION_MODAL,
  );
  // `onCloseEditModal` also leaves this screen, so closing the form, saved or not, does not return
  // to the options. `onDelete` leaves first and calls `handleDelete` 100 ms later.
  const { editModalVisibility, onEdit, onCloseEditModal, onDelete } = useFavoritesSubscriptionModal({
    handleDelete,
  });

  // The edit form is mounted only once it is wanted, so its request for the stored search is not
  // sent for a user who just cancels or deletes.
  return (
    <Body>
      <ScreenName>{t('edit_subsription')}</ScreenName>
      <Cancel role="button" onPress={() => close()}>
        {t('cancel')}
      </Cancel>
      <SettingsItem iconName="edit" title={t('edit_subsription')} handlePress={onEdit} mb={8} />
      <SettingsItem iconName="trash" title={t('remove_subsription')} color="error" handlePress={onDelete} />
      {editModalVisibility && (
        <EditSavedSearch
          modalVisibility={editModalVisibility}
          setModalVisibility={onCloseEditModal}
          subscriptionId={subscriptionId}
          subscriptionTitle={subscriptionTitle}
          handleSubscribe={handleSubscribe}
        />
      )}
    </Body>
  );
}

const Body = styled.View`
  height: 176px;
  padding: 16px;
`;

const Cancel = styled(Subtitle1)`
  align-self: flex-start;
  margin-bottom: 16px;
  color: ${({ theme }) => theme.colors.blue};
`;
