/*
 * Shows the saved cards as rows, with a row for a new card under them and a top-up button below
 * the list. useCreditCards holds the data, the selection and the requests, and the screen passes
 * its callbacks to the rows and buttons. While the list loads, an indicator takes the room of the
 * expected rows, and a press guard is told when the loading ends. After a failure an error block
 * offers another try, and a new card can still be added.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import Button from '@/components/buttons/Button';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { useOpenRow } from '@/components/rows/SwipedRow';
import { Column, columnStyle } from '@/components/screen/Column';
import Header from '@/components/screen/Header';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';
import { RefreshControl } from '@/components/screen/RefreshControl';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { FailedBlock } from '@/components/states/FailedBlock';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Subtitle1 } from '@/components/text/Typography';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';
import { CardRow } from './CardRow';
import { useCreditCards } from './useCreditCards';

/** The height of a row in pixels, with its margin. */
const CARD_ROW = 80;

/** The user's saved cards. One of them, or a new one, tops up the wallet. */
export function CreditCards() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const openRow = useOpenRow();
  // selectedId is undefined when no card is chosen or the chosen one has left the list, and this
  // turns off the top-up button.
  const { cards, isLoading, failure, retry, selectedId, toggle, askToRemove, ...screen } = useCreditCards();
  const { expectedCards, isRefreshing, refresh, addCard, replenish } = screen;
  // as high as the expected rows, so that the button below them doesn't move
  const awaited = <Awaited size="large" style={{ height: CARD_ROW * Math.max(expectedCards, 1) }} />;
  // the loaded rows may move the button for a new card away from under the finger
  const { shield } = useDoublePressGuard(!isLoading);

  // The indicator stands above the row for a new card if cards are expected, and below it if none
  // are. With 3 expected cards it is 3 * 80 = 240 pixels high; with 0 it is 80 high, and the row
  // for a new card is already in its place.
  return (
    <SafeAreaViewContainer>
      <Header pageTitle="my_cards" />
      <ScreenPressGuard>
        <List
          refreshControl={
            <RefreshControl refreshing={isRefreshing} onRefresh={refresh} tintColor={colors.labelColor1} />
          }
        >
          {isLoading && !!expectedCards && awaited}
          {failure && <FailedBlock error={failure} retry={retry} />}
          <View {...shield}>
            {cards.map((card) => (
              <CardRow
                key={card.id}
                card={card}
                isSelected={card.id === selectedId}
                openRow={openRow}
                toggle={toggle}
                remove={askToRemove}
              />
            ))}
          </View>
          <NewCard onPress={addCard}>
            <Icon name="plus" size={22} color={colors.blue} />
            <NewCardText>{t('add_card')}</NewCardText>
          </NewCard>
          {isLoading && !expectedCards && awaited}
        </List>
        <Footer>
          <Place>
            <Button text={t('replenish_wallet')} isActive={!!selectedId} onPress={replenish} />
          </Place>
        </Footer>
      </ScreenPressGuard>
    </SafeAreaViewContainer>
  );
}

/**
 * The padding is on the content and not on the scroll view itself, so it scrolls along with the
 * rows.
 */
const List = styled(PageBackgroundScrollView).attrs({
  showsVerticalScrollIndicator: false,
  contentContainerStyle: { ...columnStyle, paddingTop: 16, paddingBottom: 16 },
})``;

/**
 * Without growing or shrinking, the indicator keeps the height that its style sets.
 */
const Awaited = styled(LoadingIndicator)`
  flex: none;
`;

const NewCard = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  gap: 25px;
  margin: 0 16px;
  padding: 24px;
  border-radius: 16px;
  background-color: ${({ theme }) => theme.colors.alertBackground};
`;

const NewCardText = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.blue};
`;

const Footer = styled.View`
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Place = styled(Column)`
  padding: 0 16px 24px;
`;
