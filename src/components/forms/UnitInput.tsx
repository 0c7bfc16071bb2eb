/*
 * Lays a unit over the right end of a `StyledTextInput`. The padding of 56 keeps typed text from
 * running under it, and `style` comes after the spread, so it replaces a caller's own. Without a
 * unit neither is set.
 */
import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { Subtitle2 } from '../text/Typography';
import StyledTextInput from './StyledTextInput';

type Props = ComponentProps<typeof StyledTextInput> & {
  /** Already translated. */
  unit?: string;
};

/** A number field with its unit at the end. */
export const UnitInput = ({ unit, ...input }: Props) => (
  <Row>
    <StyledTextInput {...input} style={unit ? { paddingRight: 56 } : undefined} />
    {!!unit && <Unit pointerEvents="none">{unit}</Unit>}
  </Row>
);

const Row = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
`;

const Unit = styled(Subtitle2)`
  position: absolute;
  right: 12px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
