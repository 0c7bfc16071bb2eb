import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2 } from '@/components/text/Typography';
import { FilterSubscriptionModal } from './FilterSubscriptionModal';
import { useSubscriptions } from './useSearchSubscription';

/** The button that saves the current search, or edits it if it is saved. */
export function Subscription() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const saved = useSubscriptions();
  const { subscriptionExists, canUserSubscribe, openModal, visibility } = saved;
  const colorOf = (color: string) => (canUserSubscribe ? color : colors.labelColor3);

  return (
    <>
      <Row testID={`${UniqTestIdEnum.FILTERS.SUBSCRIBTION}${subscriptionExists}`}>
        <SaveButton disabled={!canUserSubscribe} onPress={openModal} $isEnabled={canUserSubscribe}>
          <Icon
            name={subscriptionExists ? 'favorite_announcement_f' : 'search_save'}
            size={24}
            color={colorOf(subscriptionExists ? colors.orange : colors.blue)}
          />
          <Body2 weight="medium" style={{ color: colorOf(colors.blue) }}>
            {t(canUserSubscribe && subscriptionExists ? 'edit_search' : 'save_search')}
          </Body2>
        </SaveButton>
      </Row>
      {visibility && <FilterSubscriptionModal {...saved} />}
    </>
  );
}

const Row = styled.View`
  margin: ${({ theme }) => theme.screenPadding};
  padding-bottom: 24px;
`;

const SaveButton = styled(Pressable)<{ $isEnabled: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 8px;
  height: 40px;
  border-radius: 12px;
  background-color: ${({ theme, $isEnabled }) => ($isEnabled ? theme.colors.background3 : theme.colors.disabled)};
`;
