/*
 * Describes the two buttons that a swipe uncovers: one removes the conversation, the other blocks
 * or unblocks the contact. A press sends no request; it only reports the action through
 * `onChoose`, and the parent then asks for confirmation.
 */
import { useContext } from 'react';
import { useTranslation } from 'react-i18next';
import { useTheme } from 'styled-components/native';
import { SwipeableRight } from '@/components/rows/SwipeableRight';
import { UserPreferenciesContext } from '@/state/contexts';
import type { ChatActionType } from './chatActions';

type Props = {
  contactUserId: string;
  contactLogin: string;
  /**
   * The present state of the contact, so the button offers the opposite.
   */
  isBlocked: boolean;
  onChoose: (type: ChatActionType) => void;
};

/** The buttons behind a swiped conversation. */
export function RowActions({ contactUserId, contactLogin, isBlocked, onChoose }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isDarkMode } = useContext(UserPreferenciesContext);
  // Used for both the reported action and the label, so that they can't differ. A blocked contact
  // gets 'unblock' with the icon 'lock_2', any other 'block' with 'lock_1'.
  const blocking = isBlocked ? 'unblock' : 'block';
  // screen readers reach the buttons of every row, and before the row itself, so the labels name the contact
  const labelOf = (action: ChatActionType) => `${t(action)}: ${contactLogin}`;

  return (
    <SwipeableRight
      itemId={contactUserId}
      buttons={[
        {
          key: 1,
          onPress: () => onChoose('remove'),
          accessibilityLabel: labelOf('remove'),
          styleButton: { buttonBg: colors.red, buttonHeight: '56px' },
          styleIcon: { iconName: 'trash', iconColor: colors.white, iconSize: 24 },
        },
        {
          key: 2,
          onPress: () => onChoose(blocking),
          accessibilityLabel: labelOf(blocking),
          styleButton: {
            buttonBg: isDarkMode ? colors.systemFill1 : colors.background3,
            buttonHeight: '56px',
            marginRight: '17px',
          },
          styleIcon: {
            iconName: isBlocked ? 'lock_2' : 'lock_1',
            iconColor: colors.labelColor1,
            iconSize: 24,
          },
        },
      ]}
    />
  );
}
