import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Pressable } from '../Pressable';
import { Body2 } from '../text/Typography';

type Props = {
  /** The number of selected rows, and of all. */
  counter: string;
  /** `SelectionAction`s. */
  children?: ReactNode;
};

/**
 * Actions for the selected rows, at the lower edge of their list: leave `SELECTION_BAR_HEIGHT` below the rows. Render
 * it before the list, or the Tab key reaches it only after all rows.
 */
export const SelectionBar = ({ counter, children }: Props) => (
  <Bar style={{ boxShadow: SHADOW }}>
    <Counter role="status">{counter}</Counter>
    {children}
  </Bar>
);

type ActionProps = { text: string; onPress: () => void; isRed?: boolean; testID?: string };

export const SelectionAction = ({ text, isRed = false, ...press }: ActionProps) => (
  <Action {...press}>
    <ActionText weight="medium" numberOfLines={1} $isRed={isRed}>
      {text}
    </ActionText>
  </Action>
);

export const SELECTION_BAR_HEIGHT = 56;
const SHADOW = '0 -2px 8px rgba(0, 0, 0, 0.08)';

const Bar = styled.View`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 0;
  z-index: 1;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  height: ${SELECTION_BAR_HEIGHT}px;
  padding: 0 16px;
  border-top-left-radius: 15px;
  border-top-right-radius: 15px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Counter = styled(Body2)`
  min-width: 36px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Action = styled(Pressable)`
  flex-shrink: 1;
  justify-content: center;
  height: 100%;
  padding-left: 12px;
`;

const ActionText = styled(Body2)<{ $isRed: boolean }>`
  color: ${({ theme, $isRed }) => ($isRed ? theme.colors.red : theme.colors.blue)};
`;
