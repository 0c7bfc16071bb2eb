/*
 * Shows a bottom sheet that leads from a choice of actions to the edit form or to the question
 * before a deletion. `Content` calls `useSubscriptionModal` once and passes the result down, so
 * the views share one state and one running request. The cancel buttons of the form and the
 * question close the sheet instead of going back to the options.
 */
import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import SettingsItem from '@/components/rows/SettingsItem';
import { ScreenName } from '@/components/screen/ScreenName';
import CustomBottomSheet from '@/components/sheet/CustomBottomSheet';
import { SheetCancel } from '@/components/sheet/SheetCancel';
import { Body1 } from '@/components/text/Typography';
import type { Subscriptions_SubscriptionTavlo } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { useScreenParams } from '@/routes/useScreenParams';
import { EditSubscription } from './EditSubscription';
import { SheetButtons } from './SheetButtons';
import { useSubscriptionModal } from './useSubscriptionModal';

/** The actions for a saved search. */
export function SubscriptionModal() {
  const { t } = useTranslation();
  const leaveScreen = useLeaveScreen();
  const { subscription } = useScreenParams(ScreenNamesEnum.SUBSCRIPTION_MODAL);

  return (
    <CustomBottomSheet name={t('edit_subscription_option')} isScrollable onClose={() => leaveScreen()}>
      <Content subscription={subscription ?? noSubscription} />
    </CustomBottomSheet>
  );
}

/** For a sheet that was opened without params. */
const noSubscription: Subscriptions_SubscriptionTavlo = { id: 0 };

/**
 * Has to be rendered below the sheet, whose context `useBottomSheet` reads. The hook gets `close`
 * to call it after a success, and the form and the question get it for their cancel buttons.
 */
function Content({ subscription }: { subscription: Subscriptions_SubscriptionTavlo }) {
  const { t } = useTranslation();
  const { close } = useBottomSheet();
  const sheet = useSubscriptionModal(subscription, close);

  return (
    <Body>
      <ScreenName>{t('edit_subscription_option')}</ScreenName>
      {sheet.view === 'options' && <Options setView={sheet.setView} />}
      {sheet.view === 'edit' && <EditSubscription sheet={sheet} close={close} />}
      {sheet.view === 'delete' && <DeleteSubscription sheet={sheet} close={close} />}
    </Body>
  );
}

/**
 * Derived from the hook, so the props of the views follow its return value without a second list
 * of members.
 */
type Sheet = ReturnType<typeof useSubscriptionModal>;

/**
 * Takes `setView` alone, because choosing an action changes only the view; the requests wait for a
 * press in the next one.
 */
function Options({ setView }: Pick<Sheet, 'setView'>) {
  const { t } = useTranslation();

  return (
    <>
      <SheetCancel />
      <SettingsItem
        iconName="edit"
        title={t('edit_subscription_option')}
        handlePress={() => setView('edit')}
        mb={8}
      />
      <SettingsItem
        iconName="trash"
        title={t('delete_subscription_option')}
        color="error"
        handlePress={() => setView('delete')}
      />
    </>
  );
}

/**
 * `sheet.remove` closes the sheet itself once the deletion has succeeded, so the button needs no
 * `close` after it. After a failure the question stays and can be confirmed again.
 */
function DeleteSubscription({ sheet, close }: { sheet: Sheet; close: () => void }) {
  const { t } = useTranslation();

  return (
    <>
      <Question>{t('confirm_delete')}</Question>
      <SheetButtons>
        <SimpleButton type="tertiary" text={t('cancel')} onPress={close} />
        <SimpleButton
          type="secondary"
          icon="trash"
          text={t('delete')}
          loading={sheet.isRunning}
          onPress={sheet.remove}
        />
      </SheetButtons>
    </>
  );
}

const Body = styled.View`
  padding: 16px 16px 24px;
`;

const Question = styled(Body1)`
  margin: 8px 0 16px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
