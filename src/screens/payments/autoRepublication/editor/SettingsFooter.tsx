import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import Button from '@/components/buttons/Button';
import SimpleButton from '@/components/buttons/SimpleButton';
import { InfoRowAmount } from '@/components/rows/InfoRowAmount';
import { UniqTestIdEnum } from '@/components/testIds';
import { leiText } from '@/paidServices/money';
import type { useBusinessAutoRepublicationActions } from './useBusinessAutoRepublicationActions';

const { SAVE_BUTTON, DEACTIVATE_BUTTON, CONTINUE_BUTTON } = UniqTestIdEnum.AUTOREPUBLISH;

/** What a week costs, and the way on. */
export function SettingsFooter({
  total,
  isRunning,
  canSave,
  isBusy,
  stop,
  save,
}: ReturnType<typeof useBusinessAutoRepublicationActions>['footer']) {
  const { t } = useTranslation();

  return (
    <>
      <InfoRowAmount title={t('total_week')} amount={leiText(t, total)} />
      {isRunning ? (
        <Buttons>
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
        </Buttons>
      ) : (
        <Continue text={t('continue')} isActive={canSave} onPress={save} testID={CONTINUE_BUTTON} />
      )}
    </>
  );
}

const Buttons = styled.View`
  flex-direction: row;
  margin: 16px -4px;
`;

const Continue = styled(Button)`
  margin: 16px 0;
`;
