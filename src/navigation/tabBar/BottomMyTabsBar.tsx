/*
 * Draws the bottom row of four tabs around the create-advert button and passes each press to a
 * hook: pressTab for the tabs, onPressCreateAd for the button. Unread numbers travel upwards:
 * UnreadCounters, which draws nothing, hands them to the state of the bar, and the bar turns them
 * into badges and spoken labels. The draft that useCreateAd returns decides whether the window
 * offering a saved draft is mounted, so the press and the window work on the same object.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useContext, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { ModalLocalDraft } from '@/adverts/draft/ModalLocalDraft';
import type { useLocalDraftAd } from '@/adverts/draft/useLocalDraftAd';
import { lazyPart } from '@/components/lazyPart';
import { TestIdsEnum } from '@/components/testIds';
import CustomModal from '@/components/windows/CustomModal';
import { IS_IOS } from '@/config/device';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useIsFirstScreenShown } from '@/hooks/useIsFirstScreenShown';
import { useUpdateChecker } from '@/hooks/useUpdateChecker';
import { setBadge } from '@/platform/notifications';
import { tabBar } from '@/platform/readingOrder';
import { navigationRef } from '@/routes/navigationRef';
import { BottomBarPositionContext } from '@/state/contexts';
import type { TabName } from '../routes';
import { CreateAdButton } from './CreateAdButton';
import { TabItem } from './TabItem';
import { useCreateAd } from './useCreateAd';
import { useNotificationCounters } from './useNotificationCounters';
import { useTabPress } from './useTabPress';

const BadgeComponent = lazyPart('BadgeComponent');

const { HOME_TAB, MESSAGES_TAB, NOTIFICATIONS_TAB, PROFILE_TAB } = ScreenNamesEnum;

const buttons = {
  [HOME_TAB]: { icon: 'home_2p', label: 'home_tab', testID: TestIdsEnum.NAV_TAB_HOME_BUTTON },
  [MESSAGES_TAB]: { icon: 'message_2p', label: 'messages_list', testID: TestIdsEnum.NAV_TAB_CHAT_BUTTON },
  [NOTIFICATIONS_TAB]: {
    icon: 'notification',
    label: 'notifications_tab',
    testID: TestIdsEnum.NAV_TAB_NOTIFICATIONS_BUTTON,
  },
  [PROFILE_TAB]: { icon: 'cabinet_2p', label: 'profile', testID: TestIdsEnum.NAV_TAB_PROFILE_BUTTON },
} as const;

const SHADOW = '0 0 10px rgba(0, 0, 0, 0.07)';

export function BottomMyTabsBar({ state, navigation }: BottomTabBarProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const rowRef = useContext(BottomBarPositionContext);
  const isFirstScreenShown = useIsFirstScreenShown();
  // Starts at zero, so the tabs show no unread badge until UnreadCounters is mounted and reports
  // for the first time.
  const [unread, setUnread] = useState<Unread>({ messages: 0, notifications: 0 });
  const { isUpdateNeeded } = useUpdateChecker();
  const { draft, onPressCreateAd } = useCreateAd(state);
  const pressTab = useTabPress({ state, navigation });

  // HOME_TAB has no entry, so its counter is undefined and it gets no badge. A needed update
  // counts as 1 on the profile tab.
  const counters: Partial<Record<TabName, number>> = {
    [MESSAGES_TAB]: unread.messages,
    [NOTIFICATIONS_TAB]: unread.notifications,
    [PROFILE_TAB]: isUpdateNeeded ? 1 : 0,
  };
  // The number is part of the label, so a screen reader says it too: a title "Chats" with 3 unread
  // becomes "Chats, 3", while 0 or undefined is filtered out and leaves "Chats". The double
  // negation matters for the badge: a bare 0 would be passed on as a child to render, and React
  // Native does not accept a number outside a text element.
  const tab = (name: TabName) => (
    <TabItem
      {...buttons[name]}
      label={[t(buttons[name].label), counters[name]].filter(Boolean).join(', ')}
      isFocused={state.routes[state.index]?.name === name}
      BadgeElement={!!counters[name] && <BadgeComponent counter={counters[name]} />}
      onPress={() => pressTab(name)}
    />
  );

  // Height and bottom padding grow by the same inset, so the space for the buttons stays the same.
  // With an inset of 34 the row is 90 high with 42 of padding below, which leaves 48, just as 56
  // less 8 does without an inset.
  return (
    <>
      {/* the home tour measures the row and its fifth child */}
      <Row
        ref={rowRef}
        role="tablist"
        aria-label={t('main_menu')}
        style={[tabBar.style, { height: 56 + bottom, paddingBottom: 8 + bottom, boxShadow: SHADOW }]}
      >
        {tab(HOME_TAB)}
        {tab(MESSAGES_TAB)}
        <CreateAdButton onPress={onPressCreateAd} />
        {tab(NOTIFICATIONS_TAB)}
        {tab(PROFILE_TAB)}
      </Row>
      {isFirstScreenShown && <UnreadCounters onChange={setUnread} />}
      {draft.localDraftModalVisible && <DraftOffer {...draft} />}
    </>
  );
}

/**
 * Mounted only while the draft window is visible, so modalVisibility can be constantly true and
 * the navigation listener lives no longer than the window.
 */
function DraftOffer(draft: ReturnType<typeof useLocalDraftAd>) {
  const { setLocalDraftModalIsVisible } = draft;

  // this window would cover a screen that a push or a link opens in a tab
  useEffect(() => {
    // Read once, when the window appears. A state change that leaves the same route in front, such
    // as new params, keeps the window open; a different key closes it. The effect returns what
    // addListener gives back, which removes the listener on unmount.
    const front = navigationRef.getCurrentRoute()?.key;
    return navigationRef.addListener('state', () => {
      if (navigationRef.getCurrentRoute()?.key !== front) setLocalDraftModalIsVisible(false);
    });
  }, [setLocalDraftModalIsVisible]);

  return (
    <CustomModal modalVisibility setModalVisibility={setLocalDraftModalIsVisible}>
      <ModalLocalDraft {...draft} />
    </CustomModal>
  );
}

type Unread = { messages: number; notifications: number };

/** Keeps the unread counters up to date. It is mounted after the first screen. */
function UnreadCounters({ onChange }: { onChange: (unread: Unread) => void }) {
  // The counters are read here and not in the bar because a hook cannot be called conditionally:
  // mounting this component is what starts the polling.
  const { messagesCounter, notificationsCounter } = useNotificationCounters();

  useEffect(() => {
    onChange({ messages: messagesCounter, notifications: notificationsCounter });
    // The icon shows the sum of both counters, capped: 70 messages and 40 notifications give 99,
    // not 110.
    if (IS_IOS) setBadge(Math.min(messagesCounter + notificationsCounter, 99));
  }, [onChange, messagesCounter, notificationsCounter]);

  return null;
}

/**
 * The bottom padding given here is replaced by the inline style of the bar, which adds the inset.
 */
const Row = styled.View`
  width: 100%;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 8px 16px;
  border-top-left-radius: 12px;
  border-top-right-radius: 12px;
  background-color: ${({ theme }) => theme.colors.bottomMenuBackground};
`;
