/*
 * Offers muting and deleting for the selected subscriptions, each behind a confirmation. Pressing
 * an action only calls ask; the confirm button then runs turnOff or remove from the hook. One
 * modal serves both questions, with its text and button chosen by the question asked.
 */
import { useTranslation } from 'react-i18next';
import SimpleButton from '@/components/buttons/SimpleButton';
import { SelectionAction, SelectionBar } from '@/components/selection/SelectionBar';
import type { useSelection } from '@/components/selection/useSelection';
import ConfirmSimpleModal from '@/components/windows/ConfirmSimpleModal';
import ToastNotification from '@/components/windows/ToastNotification';
import type { SubscriptionPages } from './subscriptions';
import { useSubscriptionsMultiActionBar } from './useSubscriptionsMultiActionBar';

type Props = {
  /**
   * Only these parts of the selection are needed, and the ids are numbers, unlike the string ids
   * of favourite adverts.
   */
  selection: Pick<ReturnType<typeof useSelection<number>>, 'isSelecting' | 'ids' | 'end'>;
  list: SubscriptionPages;
  /** The texts of the confirmations. */
  turnOffText: string;
  removeText: string;
};

/** The same in both languages. */
const TURNED_OFF = 'Уведомления были отключены';

/** Mutes or deletes the selected saved searches or sellers. */
export function SubscriptionsMultiActionsBar({ selection, list, turnOffText, removeText }: Props) {
  const { t } = useTranslation();
  const { counter, question, isAsking, ask, cancel, turnOff, isTurningOff, remove, showToast } =
    useSubscriptionsMultiActionBar({ selection, list });
  // Any question other than 'turnOff' shows the removal text and runs remove.
  const isMuting = question === 'turnOff';

  // Only the bar depends on isSelecting. The modal and the toast stay mounted outside that
  // condition, so they can still appear after selecting has ended. The spinner is for muting
  // alone; remove shows none here.
  return (
    <>
      {selection.isSelecting && (
        <SelectionBar counter={counter}>
          <SelectionAction
            text={t('remove_subscriptions')}
            onPress={() => ask('turnOff')}
            testID="bottom-bar"
          />
          <SelectionAction isRed text={t('remove')} onPress={() => ask('remove')} testID="bottom-bar" />
        </SelectionBar>
      )}
      <ConfirmSimpleModal
        open={isAsking}
        onClose={cancel}
        weight="regular"
        textAlign="center"
        description={isMuting ? turnOffText : removeText}
        renderButtons={() => (
          <>
            <SimpleButton type="tertiary" text={t('cancel')} onPress={cancel} />
            <SimpleButton
              type="secondary"
              icon="trash"
              text={t(isMuting ? 'disable' : 'remove')}
              loading={isMuting && isTurningOff}
              onPress={isMuting ? turnOff : remove}
            />
          </>
        )}
      />
      <ToastNotification message={TURNED_OFF} showToast={showToast} duration={1500} />
    </>
  );
}
