import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import styled from 'styled-components/native';
import { Body1, Subtitle1, type TextWeight } from '../text/Typography';
import { CardWindow } from './CardWindow';

type Props = {
  open: boolean;
  /** Called for a press beside the card, the system's back button, and when another screen opens. */
  onClose: () => void;
  title?: ReactNode;
  description?: ReactNode;
  /** Rendered side by side. */
  renderButtons: () => ReactNode;
  textAlign?: TextStyle['textAlign'];
  weight?: TextWeight;
};

/** Take it to ask for a confirmation with your own buttons. The caller closes it. For the usual two: `ConfirmModal`. */
export default function ConfirmSimpleModal({
  open,
  onClose,
  title,
  description,
  renderButtons,
  textAlign = 'left',
  weight = 'bold',
}: Props) {
  return (
    <CardWindow open={open} onClose={onClose} testID="modal-overlay">
      {title ? (
        <Title testID="modal-title" weight={weight} style={{ textAlign }}>
          {title}
        </Title>
      ) : null}
      {description ? (
        <Description testID="modal-description" style={{ textAlign }}>
          {description}
        </Description>
      ) : null}
      <ButtonRow>{renderButtons()}</ButtonRow>
    </CardWindow>
  );
}

const Title = styled(Subtitle1)`
  margin: 0 4px 16px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Description = styled(Body1)`
  margin: 0 4px 16px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const ButtonRow = styled.View`
  flex-direction: row;
  height: 40px;
`;
