/*
 * Shows the price of the week and the actions that fit the state of the adverts. If republication
 * runs for at least one of them, the user can save or disable it; otherwise there is a single
 * button to continue.
 */
import { useTranslation } from 'react-i18next';
import { ButtonRow, MainButton } from '@/components/buttons/MainButtons';
import SimpleButton from '@/components/buttons/SimpleButton';
import { InfoRowAmount } from '@/components/rows/InfoRowAmount';
import { UniqTestIdEnum } from '@/components/testIds';
import { leiText } from '@/paidServices/money';
import type { useBusinessAutoRepublicationActions } from './useBusinessAutoRepublicationActions';

const { SAVE_BUTTON, DEACTIVATE_BUTTON, CONTINUE_BUTTON } = UniqTestIdEnum.AUTOREPUBLISH;

/** The weekly price, and the buttons to continue, save or stop. */
export function SettingsFooter({
  total,
  isRunning,
  canSave,
  isBusy,
  stop,
  save,
}: ReturnType<typeof useBusinessAutoRepublicationActions>['footer']) {
  const { t } = useTranslation();

  // Saving and continuing call the same `save`. `canSave` is already false while an action is
  // running, so only the button to disable checks `isBusy`. That button doesn't depend on
  // `canSave`, so republication can be stopped even when the edited week is empty.
  return (
    <>
      <InfoRowAmount title={t('total_week')} amount={leiText(t, total)} isCounted />
      {isRunning ? (
        <ButtonRow>
          <SimpleButton
            type="primary"
            text={t('save')}
            isActive={canSave}
            onPress={save}
            testID={SAVE_BUTTON}
          />
          <SimpleButton
            type="secondary"
            text={t('disable')}
            isActive={!isBusy}
            loading={isBusy}
            onPress={stop}
            testID={DEACTIVATE_BUTTON}
          />
        </ButtonRow>
      ) : (
        <MainButton text={t('continue')} isActive={canSave} onPress={save} testID={CONTINUE_BUTTON} />
      )}
    </>
  );
}
