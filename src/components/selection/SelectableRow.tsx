import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { CheckMark } from '../buttons/RadioButton';
import { Pressable } from '../Pressable';

type Props = {
  /** Shows the checkbox. */
  isSelecting: boolean;
  isSelected: boolean;
  onToggle: () => void;
  /** The row's name, for screen readers. */
  label?: string;
  testID?: string;
  children: ReactNode;
};

/** A list row with a checkbox before it while several rows can be selected. */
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
