/*
 * Shows the label list, the days and a preview, with all state and actions taken from
 * useLabelsActions. A press in the list goes to choose, and the selected label comes back to the
 * list as a title. The footer depends on whether a label is running: it offers either a purchase
 * for the chosen days, or a change of label and, where allowed, its removal through the stop
 * dialog.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { ButtonRow, MainButton } from '@/components/buttons/MainButtons';
import SimpleButton from '@/components/buttons/SimpleButton';
import { InfoRowAmount } from '@/components/rows/InfoRowAmount';
import NotificationCard from '@/components/rows/NotificationCard';
import { UniqTestIdEnum } from '@/components/testIds';
import { Subtitle1 } from '@/components/text/Typography';
import { leiText } from '@/paidServices/money';
import { NotEnoughMoneyWarning } from '@/paidServices/NotEnoughMoneyWarning';
import { PaidScreen } from '@/paidServices/PaidScreen';
import { AdvertPreview } from './AdvertPreview';
import { dayOptionsForEnableProducts } from './days';
import { LabelList } from './LabelList';
import { StopDialog } from './StopDialog';
import { useLabelsActions } from './useLabelsActions';
import { Validity } from './Validity';

const { CHANGE_BUTTON, DISABLE_BUTTON, ACTIVATE_BUTTON, GO_TO_PAYMENT_BUTTON, CANCEL_BUTTON } =
  UniqTestIdEnum.LABEL;

/** Buys, changes and stops the label that an advert has in lists. */
export function Labels() {
  const { t } = useTranslation();
  const label = useLabelsActions();
  const { preview, selected, isRunning, isChangeAvailable, isChangedLately, isSameSelected, sum, debt } =
    label;

  // All four conditions must hold: a sum other than 0, a change that is allowed, a label different
  // from the current one, and no request in progress. Debt doesn't block the button; it changes
  // the text and the test id, while buy is called either way.
  const purchase = (
    <>
      <InfoRowAmount title={t('total')} amount={leiText(t, sum)} isCounted />
      {debt > 0 && <NotEnoughMoneyWarning debt={debt} mt={8} />}
      <MainButton
        text={t(debt > 0 ? 'replenish_account' : 'activate')}
        isActive={sum !== 0 && isChangeAvailable && !isSameSelected && !label.isBusy}
        loading={label.isBusy}
        onPress={label.buy}
        testID={debt > 0 ? GO_TO_PAYMENT_BUTTON : ACTIVATE_BUTTON}
      />
    </>
  );
  // Both actions share isBusy, so the loading sign is left off the change button while the dialog
  // is open: there the dialog's own button shows the progress. A label that comes with a package
  // has no button to disable it.
  const change = (
    <ButtonRow>
      <SimpleButton
        type="primary"
        text={t('change')}
        isActive={!!selected && !isSameSelected && !label.isBusy}
        loading={label.isBusy && !label.dialog.open}
        onPress={label.change}
        testID={CHANGE_BUTTON}
      />
      {!label.isPackageLabel && (
        <SimpleButton
          type="secondary"
          text={t('disable')}
          isActive={!label.isBusy}
          onPress={label.openDialog}
          testID={DISABLE_BUTTON}
        />
      )}
    </ButtonRow>
  );

  // The days are locked while a label runs, but the list stays usable, since choosing another
  // label is what activates the change button.
  return (
    <PaidScreen
      title="add_label"
      loading={label.loading}
      error={label.error}
      refetch={label.refetch}
      isEmpty={label.isEmpty}
      isLate={label.isLate}
      footerHeight={30}
      failure={label.failure}
      footer={isRunning ? change : purchase}
    >
      {preview && <AdvertPreview ad={preview} />}
      <Title weight="bold">{t('choose_label')}</Title>
      {isChangedLately && <NotificationCard text={t('one_hour_change_label')} mb={8} />}
      <LabelList
        items={label.products}
        selectedLabel={selected?.labelProductData?.title}
        cadastrSelected={label.isCadastrPressed}
        changeLabel={label.choose}
      />
      <Validity
        remaining={label.remaining}
        days={dayOptionsForEnableProducts}
        daySelected={label.days}
        setDaySelected={label.setDays}
        disabled={isRunning}
      />
      <StopDialog
        {...label.dialog}
        title="label_remove_question"
        description="label_remove_description"
        testIDs={{ cancel: CANCEL_BUTTON, stop: DISABLE_BUTTON }}
      />
    </PaidScreen>
  );
}

const Title = styled(Subtitle1)`
  margin: 16px 0 8px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
