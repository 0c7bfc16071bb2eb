/*
 * Draws one saved search as a row that reacts to several gestures. A press runs the search, a long
 * press starts or ends the selection, a swipe uncovers the delete button, and a separate button
 * opens the settings. The selection, the open row and the deletion are kept by the parent, which
 * gets back the id or the whole subscription.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { Pressable } from '@/components/Pressable';
import { SwipedDelete } from '@/components/rows/SwipedDelete';
import { type OpenRowRef, SwipedRow } from '@/components/rows/SwipedRow';
import { SelectableRow } from '@/components/selection/SelectableRow';
import { TestIdsEnum } from '@/components/testIds';
import { Body2, Caption1 } from '@/components/text/Typography';
import { Subscriptions_SubscriptionStatus } from '@/config/schemaTypes';
import type { SearchSubscriptionFragmentFragment } from '@/graphql/generated';
import { useSearchItem } from './useSearchItem';

type Props = {
  subscription: SearchSubscriptionFragmentFragment;
  isSelecting: boolean;
  isSelected: boolean;
  /**
   * The list gives the same ref to each row, and through it the parent can close the open one.
   */
  openRow: OpenRowRef;
  toggle: (id: number) => void;
  startOrEnd: (id: number) => void;
  /**
   * Gets the whole subscription, as the parent keeps it until the user has confirmed; the press
   * itself deletes nothing.
   */
  remove: (subscription: SearchSubscriptionFragmentFragment) => void;
  /**
   * Describes the list and not this row: during a deletion each rendered row gets true.
   */
  isRemoving: boolean;
};

/**
 * `memo` compares the props one by one. When one row is toggled, the others keep their props and
 * are skipped, as long as the parent's handlers keep their identity.
 */
export const SearchItem = memo(function SearchItem({
  subscription,
  isSelecting,
  isSelected,
  openRow,
  toggle,
  startOrEnd,
  remove,
  isRemoving,
}: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { created, updated, runSearch, openSettings } = useSearchItem(subscription);
  const { id, status, search } = subscription;
  // `||` passes over an empty title as well as a missing one. A search with an empty title and the
  // query "audi" is shown as "audi". With neither, `name` still gives the accessibility labels a
  // word.
  const title = subscription.title || search?.searchQuery;
  const name = title || t('search');

  return (
    <SelectableRow isSelecting={isSelecting} isSelected={isSelected} onToggle={() => toggle(id)} label={name}>
      <SwipedRow
        rowId={id}
        openRow={openRow}
        isOff={isSelecting}
        actions={
          <SwipedDelete
            name={name}
            onPress={() => remove(subscription)}
            height="48px"
            loading={isRemoving}
            testID={TestIdsEnum.SUBSCRIPTIONS_TAB_ITEM_DELETE}
          />
        }
      >
        <Card>
          <Search
            isInList
            onPress={runSearch}
            onLongPress={() => startOrEnd(id)}
            testID={TestIdsEnum.SUBSCRIPTIONS_TAB_ITEM}
          >
            <Line>
              <Title numberOfLines={1}>{title}</Title>
              {status !== Subscriptions_SubscriptionStatus.StatusActive && (
                <Icon name="mute" size={16} color={colors.labelColor2} />
              )}
            </Line>
            <Line>
              <Moment icon="edit_2p" text={created} />
              <Moment icon="refresh" text={updated} />
            </Line>
          </Search>
          <Settings
            aria-label={`${t('settings')}: ${name}`}
            onPress={openSettings}
            testID={TestIdsEnum.SUBSCRIPTIONS_TAB_ITEM_SETTINGS}
          >
            <Icon name="context" size={24} color={colors.labelColor3} />
          </Settings>
        </Card>
      </SwipedRow>
    </SelectableRow>
  );
});

/**
 * Returns a fragment, so that the icon and the text become direct children of `Line` and are
 * spaced by its gap.
 */
function Moment({ icon, text }: { icon: IconName; text: string }) {
  const { colors } = useTheme();

  return (
    <>
      <Icon name={icon} size={14} color={colors.labelColor2} />
      <MomentText numberOfLines={1}>{text}</MomentText>
    </>
  );
}

const Card = styled.View`
  flex-direction: row;
  height: 64px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

/**
 * Lies beside `Settings` and not around it, so a press on the settings doesn't also run the
 * search.
 */
const Search = styled(Pressable)`
  flex: 1;
  justify-content: center;
  gap: 4px;
  padding-left: 12px;
`;

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

/**
 * A long title is cut at 90% of the line, which leaves room for the mute icon after it.
 */
const Title = styled(Body2)`
  flex-shrink: 1;
  max-width: 90%;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const MomentText = styled(Caption1)`
  flex-shrink: 1;
  margin-right: 8px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

/**
 * Has no height of its own: the row stretches it to the card's 64 px, which gives a touch area of
 * 48 by 64.
 */
const Settings = styled(Pressable)`
  align-items: center;
  justify-content: center;
  width: 48px;
`;
