import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { alertBlockedAccount, isBlockedAccount } from '@/account/alertBlockedAccount';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Caption1, Caption2 } from '@/components/text/Typography';
import { AdStates } from '@/config/adverts';
import { textOf } from '@/i18n/textOf';
import { useAuth } from '@/platform/account/auth';
import { findStatus } from './findStatus';
import type { ListItem } from './listItem';
import { openDraft } from './openDraft';

type AdStatusProps = {
  item: ListItem;
  /** The card's icon is to the right of it. */
  isBesideIcon: boolean;
};

export function AdStatus({ item, isBesideIcon }: AdStatusProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { currentUser } = useAuth();
  const status = findStatus(item);
  if (!status) return null;

  const handleDraft = () => {
    if (isBlockedAccount(currentUser)) {
      alertBlockedAccount();
      return;
    }
    openDraft(item);
  };

  const Text = status.isAboutBooster ? Caption2 : Caption1;
  const isDraft = item.state === AdStates.DRAFT;
  return (
    <Line
      $isBesideIcon={isBesideIcon}
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={isDraft ? handleDraft : undefined}
    >
      {status.glyph && <Glyph name={status.glyph} size={16} color={colors.red} />}
      <Text weight="medium" numberOfLines={1} style={{ flexShrink: 1, color: colors[status.color] }}>
        {textOf(t, status.text)}
      </Text>
    </Line>
  );
}

const Line = styled(Pressable)<{ $isBesideIcon: boolean }>`
  flex-direction: row;
  align-items: center;
  height: 16px;
  margin: 8px ${({ $isBesideIcon }) => ($isBesideIcon ? 30 : 0)}px -8px 0;
`;

const Glyph = styled(Icon)`
  margin-right: 4px;
`;
