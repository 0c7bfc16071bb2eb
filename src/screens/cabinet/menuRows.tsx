import { type RefObject, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import { LogOutModal } from '@/account/LogOutModal';
import { ModalLocalDraft } from '@/adverts/draft/ModalLocalDraft';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import SimpleButton from '@/components/buttons/SimpleButton';
import { BadgeComponent } from '@/components/labels/BadgeComponent';
import SettingsItem from '@/components/rows/SettingsItem';
import CustomModal from '@/components/windows/CustomModal';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useUpdateChecker } from '@/hooks/useUpdateChecker';
import { openRoute } from '@/routes/openRoute';
import { LanguageItem } from './LanguageItem';
import { reportCabinetClick } from './reportCabinetClick';
import { useCreateAdRow } from './useCreateAdRow';
import { useHandleFavoritesFilters } from './useHandleFavoritesFilters';
import { WalletItem } from './WalletItem';

const { WALLET, MY_ADS, FAVORITES, FAVORITE_ADS, HISTORY, HISTORY_ADS, STATISTIC } = ScreenNamesEnum;
const { BUSINESS_TARIFFS, SETTINGS, BLOG, SUPPORT } = ScreenNamesEnum;

/** A press that is reported by the place of its row. */
const press = (location: AnalyticsLocationsEnum, open: () => void) => () => {
  open();
  reportCabinetClick(location);
};

const openBusiness = () => {
  openRoute(BUSINESS_TARIFFS, { appName: 'business-tariffs' });
  addAnalyticsEvent(AnalyticsEventsEnum.BUSINESS_ACTIVATE, {
    action: AnalyticsActionsEnum.START,
    location: AnalyticsLocationsEnum.CABINET,
    type: null,
    button_location: null,
  });
};

type OwnRowsProps = {
  refs: Record<'ads' | 'favorites' | 'business', RefObject<View | null>>;
};

/** What belongs to the person who is signed in. */
export function OwnRows({ refs }: OwnRowsProps) {
  const { t } = useTranslation();
  const { draft, onPressCreateAd } = useCreateAdRow();
  const { handleClearFavoritesFilters } = useHandleFavoritesFilters();

  const openFavorites = () => {
    handleClearFavoritesFilters();
    openRoute([FAVORITES, FAVORITE_ADS]);
  };

  return (
    <>
      <CreateRow>
        <SimpleButton
          type="primary"
          text={t('create_ad')}
          style={{ paddingHorizontal: 0 }}
          onPress={onPressCreateAd}
        />
      </CreateRow>
      <CustomModal
        modalVisibility={draft.localDraftModalVisible}
        setModalVisibility={draft.setLocalDraftModalIsVisible}
      >
        <ModalLocalDraft {...draft} />
      </CustomModal>
      <Gap />
      <WalletItem
        title={t('wallet')}
        handlePress={press(AnalyticsLocationsEnum.CABINET_WALLET, () => openRoute(WALLET))}
      />
      <SettingsItem
        title={t('my_ads')}
        iconName="announcement"
        rightArrow
        buttonRef={refs.ads}
        handlePress={press(AnalyticsLocationsEnum.CABINET_ADS, () => openRoute(MY_ADS))}
      />
      <SettingsItem
        title={t('favorites')}
        iconName="favorite_announcement"
        rightArrow
        buttonRef={refs.favorites}
        handlePress={press(AnalyticsLocationsEnum.CABINET_FAVORITES, openFavorites)}
      />
      <SettingsItem
        title={t('my_history')}
        iconName="clock"
        rightArrow
        handlePress={press(AnalyticsLocationsEnum.CABINET_HISTORY, () => openRoute([HISTORY, HISTORY_ADS]))}
      />
      <Gap />
      <SettingsItem
        title={t('statistic')}
        iconName="statistics"
        rightArrow
        handlePress={press(AnalyticsLocationsEnum.CABINET_STATS, () => openRoute(STATISTIC))}
      />
      <SettingsItem
        title={t('business_Tavlo')}
        iconName="business"
        rightArrow
        buttonRef={refs.business}
        handlePress={openBusiness}
      />
      <Gap />
    </>
  );
}

/** What everybody finds. */
export function CommonRows() {
  const { t } = useTranslation();
  const { isUpdateNeeded } = useUpdateChecker();

  return (
    <>
      <SettingsItem
        title={t('settings')}
        iconName="settings"
        badge={<BadgeComponent counter={isUpdateNeeded ? 1 : 0} />}
        rightArrow
        handlePress={press(AnalyticsLocationsEnum.CABINET_SETTINGS, () =>
          openRoute(SETTINGS, { isUpdateNeeded }),
        )}
      />
      <LanguageItem />
      <SettingsItem
        title={t('blog')}
        iconName="news"
        rightArrow
        handlePress={press(AnalyticsLocationsEnum.CABINET_BLOG, () => openRoute(BLOG))}
      />
      <SettingsItem
        title={t('support')}
        iconName="support"
        rightArrow
        mb={0}
        handlePress={press(AnalyticsLocationsEnum.CABINET_SUPPORT, () => openRoute(SUPPORT))}
      />
      <Gap />
    </>
  );
}

export function LogOutRow() {
  const { t } = useTranslation();
  const [showLogOutModal, setShowLogOutModal] = useState(false);

  return (
    <>
      <SettingsItem
        title={t('logout')}
        iconName="output"
        color="error"
        mb={0}
        handlePress={press(AnalyticsLocationsEnum.CABINET_EXIT, () => setShowLogOutModal(true))}
      />
      <LogOutModal showLogOutModal={showLogOutModal} setShowLogOutModal={setShowLogOutModal} />
    </>
  );
}

const CreateRow = styled.View`
  flex-direction: row;
  height: 40px;
`;

export const Gap = styled.View`
  height: 24px;
`;
