/*
 * Draws the top row of a filter's editor, with a left button whose label the caller picks and a
 * right button with a fixed one. It keeps no state: both presses go straight to the caller's
 * callbacks, and the Escape key gets the same callback as the left button.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { ScreenName } from '@/components/screen/ScreenName';
import { Body2 } from '@/components/text/Typography';
import { useEscapeKey } from '@/platform/escapeKey';

type Props = {
  /** The filter's title. */
  title?: string | null;
  /**
   * The value is also the translation key of the label, so a new one needs a text under the same
   * name.
   */
  leftText: 'close' | 'back' | 'cancel';
  onLeftPress: () => void;
  onActivate: () => void;
};

/**
 * Widens the area that reacts to a touch beyond the small text, by 10 above and below and by 5 at
 * each side.
 */
const TOUCH_AREA = { top: 10, bottom: 10, left: 5, right: 5 };

/** The header of a filter's editor: the left button discards the choice, the right one applies it. */
export function EditorHeader({ title, leftText, onLeftPress, onActivate }: Props) {
  const { t } = useTranslation();
  useEscapeKey(onLeftPress);

  return (
    <Row testID="filters-modal-header">
      {!!title && <ScreenName>{title}</ScreenName>}
      <TextButton testID="header-back-button" onPress={onLeftPress}>
        <Label>{t(leftText)}</Label>
      </TextButton>
      <TextButton testID="header-activate-button" onPress={onActivate}>
        <Label>{t('activate')}</Label>
      </TextButton>
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  height: 50px;
  padding: ${({ theme }) => theme.screenPadding};
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const TextButton = styled(Pressable).attrs({ hitSlop: TOUCH_AREA })``;

const Label = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;
