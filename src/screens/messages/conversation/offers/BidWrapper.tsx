/*
 * Draws the card of a price offer in a conversation: a title, a link to the advert, the price, and
 * what the user can do next. useBidWrapper supplies the user's side, the handlers and the pending
 * answer, and the card combines them with the offer's status to show a note, buttons or neither.
 * Accepting and refusing go straight to the hook, while a new price first passes through BidModal,
 * which hands it to suggest.
 */
import { useContext } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { BidModal } from '@/adverts/offers/BidModal';
import type { ChatBid, ChatMessage } from '@/api/rest/chat';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Body1, Subtitle1, Subtitle2 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';
import { textOf } from '@/i18n/textOf';
import { pressableByKeyboard } from '@/platform/keyboard';
import { SERIES_MS } from '@/platform/pressTime';
import { openRoute } from '@/routes/openRoute';
import { composeBidTitle, otherSide } from '../../bids';
import { ContentBelowContext } from '../ConversationActions';
import { useBidWrapper } from './useBidWrapper';

type Props = { bid: ChatBid; message: ChatMessage };

// two buttons that don't fit into one row get a row each
const asWideAsItsText = { flexBasis: 'auto' } as const;

/** A price offer, with buttons to answer it. */
export function BidWrapper({ bid, message }: Props) {
  const { t } = useTranslation();
  const { userId, side, accept, refuse, suggest, pending, isModalOpen, setIsModalOpen } = useBidWrapper({
    bid,
    message,
  });
  // The owner is a side of the deal, not a user id, so it is compared with the side that the hook
  // worked out for this user.
  const isOwn = bid.owner === side;
  // Both parts are needed: an inactive offer can still have the status STARTED_BID, and then it
  // gets neither the waiting note nor the answer buttons.
  const isOpen = bid.status === 'STARTED_BID' && bid.active;
  // One pending answer disables all the buttons, but only the button of that answer shows the
  // loading state.
  const isFree = !pending;
  // a newer offer may appear under the user's finger just before a press on this one
  const { shield } = useDoublePressGuard(isOpen, SERIES_MS, useContext(ContentBelowContext));

  // Used both beside the refuse button and alone under a refused offer that is still active. A
  // press only opens the modal; nothing is sent until a price is submitted there.
  const suggestButton = (
    <SimpleButton
      type="light"
      style={asWideAsItsText}
      text={t('REBID_BID')}
      isActive={isFree}
      loading={pending === 'rebid'}
      onPress={() => setIsModalOpen(true)}
    />
  );

  return (
    <Frame>
      <Line>{textOf(t, composeBidTitle(bid, userId))}</Line>
      <Line>
        {' '}
        <AdvertLink
          {...pressableByKeyboard}
          role="link"
          weight="bold"
          onPress={() => openRoute(ScreenNamesEnum.SUBCATEGORY_AD, { id: bid.id })}
        >
          "{bid.title}"
        </AdvertLink>
      </Line>
      <Price>
        {t('price')}:{' '}
        <Price weight="bold">
          {bid.price} {bid.currency}
        </Price>
      </Price>

      {isOpen && isOwn && (
        <Note>
          {t('WAIT_ANSWER')} {t(`FROM_${bid.owner}`)}
        </Note>
      )}
      {isOpen && !isOwn && (
        <Answers {...shield}>
          <Buttons>
            <SimpleButton
              type="primary"
              text={t('ACCEPT_BID')}
              isActive={isFree}
              loading={pending === 'accept'}
              onPress={accept}
            />
          </Buttons>
          <Buttons>
            {suggestButton}
            <SimpleButton
              type="secondary"
              style={asWideAsItsText}
              text={t('CANCEL_BID')}
              isActive={isFree}
              loading={pending === 'refuse'}
              onPress={refuse}
            />
          </Buttons>
        </Answers>
      )}
      {bid.status === 'ACCEPTED_BID' && (
        <Note>
          {t('SET_MEET')} {t(otherSide(side))}
        </Note>
      )}
      {bid.status === 'REFUSED_BID' && bid.active && <Buttons>{suggestButton}</Buttons>}

      <BidModal
        name={`for message ${message.id}`}
        modalVisibility={isModalOpen}
        setModalVisibility={setIsModalOpen}
        onSubmitPrice={suggest}
        defaultCurrency={bid.currency}
      />
    </Frame>
  );
}

const Frame = styled.View`
  align-items: center;
  padding: 12px;
  border-width: 1px;
  border-color: ${({ theme }) => theme.colors.blueM};
  border-radius: 12px;
`;

const Line = styled(Subtitle1)`
  max-width: 100%;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const AdvertLink = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.blue};
`;

const Price = styled(Body1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Note = styled(Subtitle2)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

/**
 * Frame centres its children at their own width, so the full width has to be asked for here to
 * give the button rows room.
 */
const Answers = styled.View`
  width: 100%;
`;

/**
 * The row gap shows only once the buttons wrap, as when two long translations need a row each.
 */
const Buttons = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  row-gap: 8px;
  width: 100%;
  min-height: 40px;
  margin-top: 8px;
`;
