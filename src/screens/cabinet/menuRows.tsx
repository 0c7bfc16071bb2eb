/*
 * Supplies the rows of the cabinet menu in groups: those for a signed-in user, those for everybody
 * and the log-out row. Most rows go through MenuRow, which translates the title, opens the target
 * and then reports the click. The wallet and business rows use their own open functions, since
 * they report differently or aren't drawn by MenuRow. The groups hold only the state of their
 * modals, and Profile decides which groups appear.
 */
import { type ComponentProps, type RefObject, useState } from 'react';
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
import type { TextKey } from '@/i18n/textOf';
import { openRoute } from '@/routes/openRoute';
import { LanguageItem } from './LanguageItem';
import { reportCabinetClick } from './reportCabinetClick';
import { useCreateAdRow } from './useCreateAdRow';
import { WalletItem } from './WalletItem';

const { WALLET, MY_ADS, FAVORITES, FAVORITE_ADS, HISTORY, HISTORY_ADS, STATISTIC } = ScreenNamesEnum;
const { BUSINESS_TARIFFS, SETTINGS, BLOG, SUPPORT } = ScreenNamesEnum;

/**
 * title and handlePress are left out because MenuRow makes them itself from text, open and
 * location.
 */
type MenuRowProps = Omit<ComponentProps<typeof SettingsItem>, 'title' | 'handlePress'> & {
  text: TextKey;
  /** The button's place in the analytics event. */
  location?: AnalyticsLocationsEnum;
  open: () => void;
};

/**
 * The order of the props matters. rightArrow stands before the spread, so a row can turn it off as
 * LogOutRow does, while title and handlePress stand after it and can't be replaced.
 */
function MenuRow({ text, location, open, ...row }: MenuRowProps) {
  const { t } = useTranslation();
  const press = () => {
    open();
    // A row without a location sends no click event; the business row relies on this, as
    // openBusiness sends an event of its own.
    if (location) reportCabinetClick(location);
  };

  return <SettingsItem rightArrow {...row} title={t(text)} handlePress={press} />;
}

/**
 * WalletItem doesn't use MenuRow, so the click has to be reported here.
 */
const openWallet = () => {
  openRoute(WALLET);
  reportCabinetClick(AnalyticsLocationsEnum.CABINET_WALLET);
};

/**
 * Reports the start of the business activation instead of a cabinet click. Giving this row a
 * location as well would send two events for one press.
 */
const openBusiness = () => {
  openRoute(BUSINESS_TARIFFS, { appName: 'business-tariffs' });
  addAnalyticsEvent(AnalyticsEventsEnum.BUSINESS_ACTIVATE, {
    action: AnalyticsActionsEnum.START,
    location: AnalyticsLocationsEnum.CABINET,
    type: null,
    button_location: null,
  });
};

/**
 * Only the rows that the onboarding highlights need a ref; each is passed on as buttonRef.
 */
type OwnRowsProps = {
  refs: Record<'ads' | 'favorites' | 'business', RefObject<View | null>>;
};

/** The rows for a signed-in user. */
export function OwnRows({ refs }: OwnRowsProps) {
  const { t } = useTranslation();
  // The draft object drives both the button and the modal below: onPressCreateAd makes the modal
  // visible when an unfinished advert exists, and ModalLocalDraft receives the whole object.
  const { draft, onPressCreateAd } = useCreateAdRow();
  const openFavorites = () => openRoute([FAVORITES, FAVORITE_ADS]);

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
      <WalletItem title={t('wallet')} handlePress={openWallet} />
      <MenuRow
        text="my_ads"
        iconName="announcement"
        buttonRef={refs.ads}
        location={AnalyticsLocationsEnum.CABINET_ADS}
        open={() => openRoute(MY_ADS)}
      />
      <MenuRow
        text="favorites"
        iconName="favorite_announcement"
        buttonRef={refs.favorites}
        location={AnalyticsLocationsEnum.CABINET_FAVORITES}
        open={openFavorites}
      />
      <MenuRow
        text="my_history"
        iconName="clock"
        location={AnalyticsLocationsEnum.CABINET_HISTORY}
        open={() => openRoute([HISTORY, HISTORY_ADS])}
      />
      <Gap />
      <MenuRow
        text="statistic"
        iconName="statistics"
        location={AnalyticsLocationsEnum.CABINET_STATS}
        open={() => openRoute(STATISTIC)}
      />
      <MenuRow text="business_Tavlo" iconName="business" buttonRef={refs.business} open={openBusiness} />
      <Gap />
    </>
  );
}

/** The rows for users and visitors. */
export function CommonRows() {
  // One flag serves twice: it sets the badge to 1 or 0 and goes along to the settings screen as a
  // route parameter.
  const { isUpdateNeeded } = useUpdateChecker();

  return (
    <>
      <MenuRow
        text="settings"
        iconName="settings"
        badge={<BadgeComponent counter={isUpdateNeeded ? 1 : 0} />}
        location={AnalyticsLocationsEnum.CABINET_SETTINGS}
        open={() => openRoute(SETTINGS, { isUpdateNeeded })}
      />
      <LanguageItem />
      <MenuRow
        text="blog"
        iconName="news"
        location={AnalyticsLocationsEnum.CABINET_BLOG}
        open={() => openRoute(BLOG)}
      />
      <MenuRow
        text="support"
        iconName="support"
        mb={0}
        location={AnalyticsLocationsEnum.CABINET_SUPPORT}
        open={() => openRoute(SUPPORT)}
      />
      <Gap />
    </>
  );
}

/**
 * A press doesn't log out at once but shows LogOutModal, which gets the setter so that it can
 * close itself. The click event therefore counts openings of the modal, not completed log-outs.
 */
export function LogOutRow() {
  const [showLogOutModal, setShowLogOutModal] = useState(false);

  return (
    <>
      <MenuRow
        text="logout"
        iconName="output"
        color="error"
        rightArrow={false}
        mb={0}
        location={AnalyticsLocationsEnum.CABINET_EXIT}
        open={() => setShowLogOutModal(true)}
      />
      <LogOutModal showLogOutModal={showLogOutModal} setShowLogOutModal={setShowLogOutModal} />
    </>
  );
}

const CreateRow = styled.View`
  flex-direction: row;
  height: 40px;
`;

/**
 * Exported so that Profile can space its own parts by the same 24px as the groups here.
 */
export const Gap = styled.View`
  height: 24px;
`;
