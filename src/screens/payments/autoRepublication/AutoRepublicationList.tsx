/*
 * Shows the adverts that are about to be republished automatically, with the price of one
 * publication and the sum for a week, and a footer with the total, the balance and the activation.
 * Data and actions come from useAutoRepublicationListActions; this component formats the values
 * and passes presses on. Adverts and their cards are two lists matched by position.
 */
import { useTranslation } from 'react-i18next';
import { MainButton } from '@/components/buttons/MainButtons';
import PackageLabel from '@/components/labels/PackageLabel';
import { InfoRowAmount } from '@/components/rows/InfoRowAmount';
import NotificationCard from '@/components/rows/NotificationCard';
import { useOpenRow } from '@/components/rows/SwipedRow';
import { UniqTestIdEnum } from '@/components/testIds';
import { ScreenNamesEnum } from '@/config/screenNames';
import { listedSince } from '@/config/utils/listedSince';
import useDateFormat from '@/hooks/useDateFormat';
import { ConfirmAdCard } from '@/paidServices/ConfirmAdCard';
import { leiText, timesLei } from '@/paidServices/money';
import { PaidScreen } from '@/paidServices/PaidScreen';
import { openRoute } from '@/routes/openRoute';
import { useAutoRepublicationListActions } from './useAutoRepublicationListActions';

const { AUTOREPUBLISH, REPUBLISH } = UniqTestIdEnum;

/** The confirmation of an automatic republication, with its weekly price for each advert. */
export function AutoRepublicationList() {
  const { t } = useTranslation();
  const [formatDate] = useDateFormat();
  const openRow = useOpenRow();
  const {
    ads,
    cards,
    cash,
    loading,
    error,
    refetch,
    publications,
    total,
    isBusy,
    isLate,
    failure,
    activate,
    deleteCardItem,
  } = useAutoRepublicationListActions();

  // The total is a price per week, unlike the balance below it. The button is active only for a
  // total above zero.
  const footer = (
    <>
      <InfoRowAmount
        title={t('total_auto_republication')}
        amount={leiText(t, total, 'mdl_per_week_interval')}
      />
      <InfoRowAmount title={t('account_current')} amount={leiText(t, cash)} />
      <NotificationCard
        mt={16}
        text={t('publication_cost_dependency')}
        testID={REPUBLISH.COST_DEPENDENCY}
        link={{ text: t('detailed'), onPress: () => openRoute(ScreenNamesEnum.INFO_REPUBLICATION) }}
      />
      <MainButton
        text={t('activate')}
        isActive={total > 0}
        onPress={activate}
        testID={AUTOREPUBLISH.PAY_BUTTON}
      />
    </>
  );

  // isBusy is added to loading, so a running activation looks the same as the first load.
  return (
    <PaidScreen
      title="confirm"
      loading={loading || isBusy}
      isLate={isLate}
      error={error}
      refetch={refetch}
      footer={footer}
      footerHeight={250}
      failure={failure}
    >
      {ads.map((advert, i) => {
        // cards[i] belongs to ads[i], so both lists have to keep the same order. An advert without
        // a card is shown as unavailable, with a price of 0 and the text not_active. The defaults
        // replace undefined, but not null.
        const {
          price = 0,
          isAvailable = false,
          blockedText = 'not_active',
          isLeftToPackage,
        } = cards[i] ?? {};
        // With the advert's id as key the other rows keep their own state when one is deleted,
        // which an index would mix up. blockedText is a translation key up to this point, and the
        // package label is passed just for an advert that is left to its package.
        return (
          <ConfirmAdCard
            key={advert.id}
            title={advert.title ?? ''}
            date={formatDate(listedSince(advert), 'dd MMMM')}
            rows={[
              { title: t('category'), value: advert.subCategory?.title?.translated ?? '' },
              { title: t('publication_price'), value: leiText(t, price) },
              { title: t('total_week'), value: leiText(t, timesLei(price, publications)) },
            ]}
            isAvailable={isAvailable}
            blockedText={t(blockedText)}
            BlockedIcon={isLeftToPackage && <PackageLabel packageTitle={advert.package?.name} />}
            openRow={openRow}
            onPressDelete={() => deleteCardItem(advert.id ?? '')}
          />
        );
      })}
    </PaidScreen>
  );
}
