import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { CheckMark } from '../buttons/RadioButton';
import { Pressable } from '../Pressable';

type Props = {
  /** Whether rows are being chosen; without it there is nothing to tick. */
  isSelecting: boolean;
  isSelected: boolean;
  onToggle: () => void;
  /** What the row is about, for a screen reader. */
  label?: string;
  testID?: string;
  children: ReactNode;
};

/** A row of a list from which several can be chosen: the strip before it ticks it. */
export const SelectableRow = ({ isSelecting, isSelected, onToggle, label, testID, children }: Props) => (
  <Row>
    {isSelecting && (
      <Strip role="checkbox" aria-checked={isSelected} aria-label={label} onPress={onToggle} testID={testID}>
        <CheckMark isChecked={isSelected} />
      </Strip>
    )}
    <Content>{children}</Content>
  </Row>
);

const Row = styled.View`
  flex-direction: row;
`;

const Strip = styled(Pressable)`
  align-items: center;
  justify-content: center;
  width: 40px;
`;

const Content = styled.View`
  flex: 1;
`;
