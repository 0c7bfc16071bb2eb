import styled from 'styled-components/native';
import { Pressable } from '../Pressable';
import { Body2 } from '../text/Typography';

type Props = { text: string; selected: boolean; onPress: () => void };

/** One option of a choice. */
export const ActionButton = ({ text, selected, onPress }: Props) => (
  <Option $selected={selected} role="radio" aria-checked={selected} aria-label={text} onPress={onPress}>
    <Label $selected={selected}>{text}</Label>
  </Option>
);

const Option = styled(Pressable)<{ $selected: boolean }>`
  margin-bottom: 4px;
  padding: 10px 15px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme, $selected }) => ($selected ? theme.colors.blue : theme.colors.background3)};
`;

const Label = styled(Body2)<{ $selected: boolean }>`
  color: ${({ theme, $selected }) => ($selected ? theme.colors.white : theme.colors.labelColor1)};
`;
