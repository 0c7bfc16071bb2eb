/*
 * Asks in a card window whether to turn on automatic republication, with a checkbox for not being
 * asked again. The component keeps only the checkbox and leaves everything else to its callbacks.
 * Both buttons go through `answer`, which first passes on a ticked box and then the choice.
 * Closing the window by `onClose` bypasses `answer`, so a tick has no effect on that path.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { CheckMark } from '@/components/buttons/RadioButton';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2, Caption1, Subtitle1 } from '@/components/text/Typography';
import { CardWindow } from '@/components/windows/CardWindow';

type Props = {
  open: boolean;
  onClose: () => void;
  onSkip: () => void;
  /**
   * Gets the place of the offer, which the menu's hook then reports instead of the place it would
   * work out itself.
   */
  onTurnOn: (location: AnalyticsLocationsEnum) => void;
  /** Called if the user doesn't want to see the offer again. */
  updateOnHideIsSelected?: () => void;
};

/** Offers automatic republication to a seller who is about to republish adverts by hand. */
export function AutoRepublicationConnectModal({
  open,
  onClose,
  onSkip,
  onTurnOn,
  updateOnHideIsSelected,
}: Props) {
  const { t } = useTranslation();
  // Lives as long as the component is mounted and isn't reset when `open` changes, so a tick
  // survives closing and reopening the offer within one menu.
  const [isSelected, setIsSelected] = useState(false);

  // Builds a press handler, so nothing runs during rendering. With the box ticked, skipping calls
  // `updateOnHideIsSelected` and then `onSkip`; without the tick, only `onSkip`.
  const answer = (next: () => void) => () => {
    // Comes before `next`, since both choices close the menu in which this window is mounted.
    if (isSelected) updateOnHideIsSelected?.();
    next();
  };

  return (
    <CardWindow open={open} onClose={onClose} isOffer testID="republication-modal-overlay">
      <Title weight="bold">{t('ask_enable_auto_republication')}</Title>
      <Line>{t('ask_enable_auto_republication_text_1')}</Line>
      <Line>{t('ask_enable_auto_republication_text_2')}</Line>
      <OptOut
        role="checkbox"
        aria-checked={isSelected}
        testID={UniqTestIdEnum.REPUBLISH.DONT_SHOW_THIS_MESSAGE}
        onPress={() => setIsSelected(!isSelected)}
      >
        <CheckMark isChecked={isSelected} />
        <OptOutText>{t('not_show_more_this_message')}</OptOutText>
      </OptOut>
      <Buttons>
        <SimpleButton
          type="tertiary"
          text={t('skip')}
          onPress={answer(onSkip)}
          testID={UniqTestIdEnum.MODAL.CLOSE_BUTTON}
        />
        <SimpleButton
          type="primary"
          text={t('turn_on')}
          onPress={answer(() => onTurnOn(AnalyticsLocationsEnum.POPUP_REPUBLISH_SUCCESS))}
          testID={UniqTestIdEnum.MODAL.ACTIVATE_BUTTON}
        />
      </Buttons>
    </CardWindow>
  );
}

const Title = styled(Subtitle1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Line = styled(Body2)`
  margin-top: 8px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const OptOut = styled(Pressable)`
  align-self: center;
  flex-direction: row;
  align-items: center;
  margin: 8px 0;
  padding: 8px;
`;

const OptOutText = styled(Caption1)`
  margin-left: 8px;
  font-size: 12px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Buttons = styled.View`
  flex-direction: row;
  height: 40px;
`;
