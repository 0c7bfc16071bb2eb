/*
 * Lists the chosen adverts with the same click price and budget, and sums up the cost in a footer.
 * The adverts, the sums and the purchase come from useBoosterConfirmActions, while this component
 * turns them into words and cards. The footer button either buys or, when the money is short,
 * opens the cards to top up. Adverts that cannot be boosted stay in the list with the reason, and
 * a card can be deleted.
 */
import { useTranslation } from 'react-i18next';
import { isPackageActive } from '@/adverts/activePackage';
import { MainButton } from '@/components/buttons/MainButtons';
import PackageLabel from '@/components/labels/PackageLabel';
import { InfoRowAmount } from '@/components/rows/InfoRowAmount';
import { useOpenRow } from '@/components/rows/SwipedRow';
import { UniqTestIdEnum } from '@/components/testIds';
import { PackageTypeByAlias } from '@/config/adverts';
import { Ad_State, PackageAlias } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { formatMoney } from '@/config/utils/formatMoney';
import { listedSince } from '@/config/utils/listedSince';
import useDateFormat from '@/hooks/useDateFormat';
import { ConfirmAdCard } from '@/paidServices/ConfirmAdCard';
import { shortageOf } from '@/paidServices/money';
import { NotEnoughMoneyWarning } from '@/paidServices/NotEnoughMoneyWarning';
import { PaidScreen } from '@/paidServices/PaidScreen';
import { openRoute } from '@/routes/openRoute';
import { useBoosterConfirmActions } from './useBoosterConfirmActions';

/** A count that selects the plural form, which is used for every price of a click. */
const MANY = 20;

const openCards = () => openRoute(ScreenNamesEnum.MY_CREDIT_CARDS);

/** The confirmation of boosters, with the daily and click prices for each advert. */
export function BoosterConfirm() {
  const { t } = useTranslation();
  const [formatDate] = useDateFormat();
  // One value is created here and handed to every card, so the swiped rows share it.
  const openRow = useOpenRow();
  const booster = useBoosterConfirmActions();
  const { ads, cash, dailyLimit, clickPrice, totalSum, isEnough, isBusy, failure } = booster;
  // The interval post-processor picks the plural form by the count, so the number itself has to be
  // written before the word.
  const words = (key: 'mdl_interval' | 'mdl_per_day_interval' | 'bani_interval', count: number) =>
    t(key, { count, postProcess: 'interval' });

  // Built once for all cards, because the click price and the budget are common to all the
  // adverts. The budget is printed as it is, the click price with two decimals.
  const rows = [
    { title: t('price_per_click'), value: `${clickPrice.toFixed(2)} ${words('bani_interval', MANY)}` },
    { title: t('booster_budget'), value: `${dailyLimit} ${words('mdl_interval', dailyLimit)}` },
  ];
  // A sum of 0 gives false, which the footer turns into an empty amount, and the button is
  // inactive then. A sum of 12.5 is printed as "12.50".
  const total = totalSum > 0 && `${totalSum.toFixed(2)} ${words('mdl_per_day_interval', totalSum)}`;

  // The warning about missing money is hidden while an action is running. Availability is checked
  // with includes, which compares object identity, so boostableAds has to hold the same objects as
  // ads, not copies of them.
  return (
    <PaidScreen
      title="booster_confirm"
      loading={booster.loading}
      error={booster.error}
      refetch={booster.refetch}
      isEmpty={ads.length === 0}
      isLate={booster.isLate}
      footerHeight={160}
      failure={failure}
      footer={
        <>
          <InfoRowAmount title={t('total')} amount={total || ''} />
          <InfoRowAmount
            title={t('money_remain')}
            amount={`${formatMoney(cash)} ${words('mdl_interval', cash)}`}
          />
          {!isEnough && !isBusy && <NotEnoughMoneyWarning debt={shortageOf(totalSum, cash)} mt={8} />}
          <MainButton
            text={t(isEnough ? 'activate' : 'replenish_account')}
            isActive={totalSum > 0}
            loading={isBusy}
            onPress={isEnough ? booster.handleBuyBooster : openCards}
            testID={UniqTestIdEnum.BOOSTER.CONFIRM_BUTTON}
          />
        </>
      }
    >
      {ads.map((ad) => (
        <ConfirmAdCard
          key={ad.id}
          title={ad.title ?? ''}
          date={formatDate(listedSince(ad), 'dd MMM yyyy')}
          rows={rows}
          isAvailable={booster.boostableAds.includes(ad)}
          blockedText={t(ad.state === Ad_State.AdStateDraft ? 'not_completed' : 'not_active')}
          BlockedIcon={
            isPackageActive(ad.package) && (
              <PackageLabel
                packageTitle={PackageTypeByAlias[ad.package?.name ?? PackageAlias.PackageAliasBasic]}
              />
            )
          }
          openRow={openRow}
          onPressDelete={() => booster.deleteCardItem(ad.id ?? '')}
        />
      ))}
    </PaidScreen>
  );
}
