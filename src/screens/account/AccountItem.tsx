/*
 * Draws the rows of the account lists: a connected account, adding an account and logging out. The
 * rows share one frame and one press area, so a change to either shows in all of them. An account
 * row hands its title back through `onPress`, which lets one handler serve a whole list. No row
 * keeps state; selection and loading come in as props.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { ColorValue } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { Pressable } from '@/components/Pressable';
import { Avatar } from '@/components/pictures/Avatar';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Subtitle2 } from '@/components/text/Typography';

type AccountItemProps = {
  title: string;
  avatar: string;
  onPress: (title: string) => void;
  /** Missing where the list doesn't mark the selected account. */
  isSelected?: boolean;
  /**
   * Only adds a spinner; the row still takes presses meanwhile.
   */
  isLoading?: boolean;
  /**
   * Stands beside the press area, not inside it, so pressing a control here doesn't also call
   * `onPress`.
   */
  RightComponent?: ReactNode;
};

/** A connected account; `RightComponent` may hold controls of its own. */
export function AccountItem({
  title,
  avatar,
  onPress,
  isSelected,
  isLoading,
  RightComponent,
}: AccountItemProps) {
  // Without a title there is nothing to show or to hand to `onPress`, so the row goes together
  // with its margin.
  if (!title) return null;

  return (
    <Row>
      <Target
        role={isSelected === undefined ? 'button' : 'radio'}
        aria-checked={isSelected}
        aria-label={title}
        onPress={() => onPress(title)}
      >
        <AccountAvatar picture={avatar} size={23} />
        <Title numberOfLines={1}>{title}</Title>
      </Target>
      {isLoading && <Spinner size="small" />}
      {RightComponent}
    </Row>
  );
}

type ActionItemProps = { icon: IconName; text: string; color: ColorValue; onPress: () => void };

/**
 * The inline colour wins over the one set in `Title`, so that the text matches the icon.
 */
function ActionItem({ icon, text, color, onPress }: ActionItemProps) {
  return (
    <Row>
      <Target onPress={onPress}>
        <Icon name={icon} size={24} color={color} />
        <Title numberOfLines={1} style={{ color }}>
          {text}
        </Title>
      </Target>
    </Row>
  );
}

export function AddAcountItem({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return <ActionItem icon="add_2p" text={t('add_account')} color={colors.blue} onPress={onPress} />;
}

export function LogOutItem({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return <ActionItem icon="output" text={t('logOut_all_accounts')} color={colors.red} onPress={onPress} />;
}

const Row = styled.View`
  height: 40px;
  flex-direction: row;
  align-items: center;
  margin-bottom: 8px;
  padding-right: 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.background3};
`;

/**
 * Takes the width that the spinner and `RightComponent` leave free, at the full height of the row.
 */
const Target = styled(Pressable)`
  flex: 1;
  height: 100%;
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 0 12px;
`;

const AccountAvatar = styled(Avatar)`
  background-color: ${({ theme }) => theme.colors.background4};
`;

/**
 * Shrinks, so that a long title is cut off at the end of its single line and doesn't run out of
 * the row.
 */
const Title = styled(Subtitle2)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Spinner = styled(LoadingIndicator)`
  flex: none;
  margin-right: 8px;
`;
