/*
 * Shows the advert, the price per day, the total and the account balance before a product is
 * activated. The values and actions come from useProductConfirmActions, and this component only
 * formats them. The card is drawn once an advert is available, while the footer is passed to the
 * screen regardless of it.
 */
import { useTranslation } from 'react-i18next';
import { MainButton } from '@/components/buttons/MainButtons';
import { InfoRowAmount } from '@/components/rows/InfoRowAmount';
import { useOpenRow } from '@/components/rows/SwipedRow';
import { UniqTestIdEnum } from '@/components/testIds';
import { Ad_State } from '@/config/schemaTypes';
import { getCategories } from '@/config/utils/getCategories';
import { listedSince } from '@/config/utils/listedSince';
import useDateFormat from '@/hooks/useDateFormat';
import { ConfirmAdCard } from '@/paidServices/ConfirmAdCard';
import { leiText } from '@/paidServices/money';
import { NotEnoughMoneyWarning } from '@/paidServices/NotEnoughMoneyWarning';
import { PaidScreen } from '@/paidServices/PaidScreen';
import { useProductConfirmActions } from './useProductConfirmActions';

/** The confirmation of a label or highlight, with its price. */
export function ProductConfimPage() {
  const { t } = useTranslation();
  const [formatDate] = useDateFormat();
  const openRow = useOpenRow();
  // The values used by name below are taken out here; the rest, such as the loading flags and
  // handlers, stays together in product.
  const { ad, cash, duration, dailyPrice, totalPrice, debt, failure, ...product } =
    useProductConfirmActions();
  // The interval postprocessor picks the word for days by the range that the count falls in. The
  // text holds only the word, so the row below puts the number before it: a duration of 7 gives
  // the total_for text, then 7, then the word for 7.
  const days = t('day_interval', { count: duration, postProcess: 'interval' });

  // An activation in progress counts as loading for the whole screen, so the button has no busy
  // state of its own. The blocked text tells a draft, which is not completed, from an advert in
  // any other state, which is called not active.
  return (
    <PaidScreen
      title="confirm"
      loading={product.loading || product.isBusy}
      isLate={product.isLate}
      error={product.error}
      refetch={product.refetch}
      isEmpty={product.isEmpty}
      footerHeight={160}
      failure={failure}
      footer={
        <>
          {debt > 0 && <NotEnoughMoneyWarning debt={debt} mt={16} />}
          <InfoRowAmount title={t('total_auto_republication')} amount={leiText(t, totalPrice)} />
          <InfoRowAmount title={t('account_current')} amount={leiText(t, cash)} />
          <MainButton
            text={t('activate')}
            isActive={totalPrice !== 0}
            onPress={product.activateProduct}
            testID={UniqTestIdEnum.CONFIRM_PRODUCT.ACTIVATE_BUTTON}
          />
        </>
      }
    >
      {ad && (
        <ConfirmAdCard
          title={ad.title ?? ''}
          date={formatDate(listedSince(ad), 'dd MMMM')}
          rows={[
            { title: t('category'), value: getCategories(ad.subCategory).category.title },
            { title: t('price_per_day'), value: leiText(t, dailyPrice) },
            { title: `${t('total_for')} ${duration} ${days}`, value: leiText(t, totalPrice) },
          ]}
          isAvailable={product.isProductAvailable}
          blockedText={t(ad.state === Ad_State.AdStateDraft ? 'not_completed' : 'not_active')}
          openRow={openRow}
          onPressDelete={product.deleteCardItem}
        />
      )}
    </PaidScreen>
  );
}
