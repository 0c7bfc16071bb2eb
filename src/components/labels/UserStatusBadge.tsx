/*
 * Draws a pill with an icon and a translated text, green for a verified profile and muted
 * otherwise. The signed-in user decides first whether anything is shown at all, and then supplies
 * the state if the caller gave none.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { useAuth } from '@/platform/account/auth';
import Icon from '../Icon';
import { Caption3 } from '../text/Typography';

type Props = {
  /** By default the signed-in user's own state. */
  isVerified?: boolean;
  testID?: string;
};

/** Whether a user's profile is verified. Not shown to visitors. */
export function UserStatusBadge({ isVerified, testID }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { currentUser } = useAuth();

  if (!currentUser) return null;
  // Only null or undefined falls back to the signed-in user. An explicit false is kept, so another
  // person's unverified profile isn't shown as verified to a verified viewer.
  const verified = isVerified ?? currentUser.isVerified;
  const color = verified ? colors.white : colors.labelColor2;

  return (
    <Pill testID={testID} style={{ backgroundColor: verified ? colors.green : colors.background4 }}>
      <Icon name="user_security" size={16} color={color} />
      <Caption3 numberOfLines={1} style={{ flexShrink: 1, color }}>
        {t(verified ? 'verified_profile' : 'unverified_profile')}
      </Caption3>
    </Pill>
  );
}

const Pill = styled.View`
  max-width: 100%;
  height: 24px;
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 4px;
  padding: 0 8px;
  border-radius: 12px;
`;
