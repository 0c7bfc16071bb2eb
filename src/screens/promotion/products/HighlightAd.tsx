/*
 * Lays out the highlight options, the number of days and the footer from the state that
 * useHighlightActions returns; the screen keeps no state of its own. While no highlight is
 * enabled, the switches and days can be set and the footer offers the purchase. Once one is
 * enabled, the same controls are locked and faded, and the footer offers removal, which goes
 * through the stop dialog.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { ButtonRow, MainButton } from '@/components/buttons/MainButtons';
import SimpleButton from '@/components/buttons/SimpleButton';
import Switcher from '@/components/buttons/Switcher';
import { InfoRowAmount } from '@/components/rows/InfoRowAmount';
import NotificationCard from '@/components/rows/NotificationCard';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2 } from '@/components/text/Typography';
import { leiText } from '@/paidServices/money';
import { NotEnoughMoneyWarning } from '@/paidServices/NotEnoughMoneyWarning';
import { PaidScreen } from '@/paidServices/PaidScreen';
import { AdvertPreview } from './AdvertPreview';
import { dayOptionsForEnableProducts } from './days';
import { StopDialog } from './StopDialog';
import { useHighlightActions } from './useHighlightActions';
import { Validity } from './Validity';

const { ANIMATE_SWITCHER, FRAME_SWITCHER, ACTIVATE_BUTTON, DISACTIVATE_BUTTON, CANCEL_BUTTON } =
  UniqTestIdEnum.HIGHLIGHT;

/** Highlights an advert in lists by changing photos, a frame, or both. */
export function HighlightAd() {
  const { t } = useTranslation();
  const highlight = useHighlightActions();
  // The debt and the photo shortage are separate conditions: debt changes the purchase footer,
  // while too few photos lock only the animation switch, so a frame can still be chosen.
  const { preview, enabled, notEnoughPhotos, sum, debt } = highlight;

  // The comparison with 0 makes the condition a boolean. With a bare debt &&, a debt of 0 would be
  // rendered as a number outside a text element, which React Native rejects. The button calls the
  // same handler with or without debt and only its text differs, so handlePayBtn has to tell the
  // two cases apart.
  const purchase = (
    <>
      {debt > 0 && <NotEnoughMoneyWarning debt={debt} />}
      <InfoRowAmount title={t('total')} amount={leiText(t, sum)} isCounted />
      <MainButton
        text={t(debt > 0 ? 'replenish_account' : 'activate')}
        isActive={sum !== 0 && !highlight.isBusy}
        loading={highlight.isBusy}
        onPress={highlight.handlePayBtn}
        testID={ACTIVATE_BUTTON}
      />
    </>
  );
  // This is false for a highlight that comes with a package, so the footer then has no button to
  // remove it.
  const end = !highlight.isPackageHighlight && (
    <ButtonRow>
      <SimpleButton
        type="secondary"
        text={t('remove_highlight')}
        isActive={!highlight.isBusy}
        loading={highlight.isBusy}
        onPress={highlight.openDialog}
        testID={DISACTIVATE_BUTTON}
      />
    </ButtonRow>
  );

  // The order of the children matters: the veil is positioned absolutely and comes after the
  // options and days, so it is painted over them, while the dialog follows it. The dialog's
  // failure is also passed to the screen, which can show it when the dialog is closed.
  return (
    <PaidScreen
      title="colorize"
      loading={highlight.loading}
      error={highlight.error}
      refetch={highlight.refetch}
      isEmpty={highlight.isEmpty}
      isLate={highlight.isLate}
      footerHeight={78}
      failure={highlight.dialog.failure}
      footer={enabled ? end : purchase}
    >
      {preview && <AdvertPreview ad={preview} />}
      <Option>
        <Text>{t('animate')}</Text>
        <Switcher
          value={highlight.isAnimate}
          onChange={highlight.onSetAnimate}
          disabled={notEnoughPhotos || enabled}
          accessibilityLabel={t('animate')}
          testID={ANIMATE_SWITCHER}
        />
      </Option>
      {notEnoughPhotos && <NotificationCard type="error" text={t('not_enough_photos')} mb={8} />}
      <Separator />
      <Option>
        <Text>{t('border')}</Text>
        <Switcher
          value={highlight.isFrame}
          onChange={highlight.onSetFrame}
          disabled={enabled}
          accessibilityLabel={t('border')}
          testID={FRAME_SWITCHER}
        />
      </Option>
      <Separator />
      <Validity
        remaining={highlight.remaining}
        days={dayOptionsForEnableProducts}
        daySelected={highlight.days}
        setDaySelected={highlight.setDaySelected}
        disabled={enabled}
      />
      {enabled && <Veil />}
      <StopDialog
        {...highlight.dialog}
        title="highlight_remove_question"
        description="highlight_remove_description"
        testIDs={{ cancel: CANCEL_BUTTON, stop: DISACTIVATE_BUTTON }}
      />
    </PaidScreen>
  );
}

const Option = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: 48px;
`;

const Text = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Separator = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.colors.separator};
`;

/** Fades the options of a running highlight, which can't be changed. */
const Veil = styled.View`
  position: absolute;
  top: 0;
  right: -16px;
  bottom: 0;
  left: -16px;
  opacity: 0.64;
  background-color: ${({ theme }) => theme.colors.background2};
`;
