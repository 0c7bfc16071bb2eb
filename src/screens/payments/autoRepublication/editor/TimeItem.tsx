/*
 * Shows one time as a chip of fixed size. The caller chooses the icon: a button to remove an own
 * time, or a label for a time of the package.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Body2 } from '@/components/text/Typography';

export const TimeItem = ({ value, icon }: { value: string; icon: ReactNode }) => (
  <Chip>
    <Time>{value}</Time>
    {icon}
  </Chip>
);

const Chip = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  width: 108px;
  height: 40px;
  padding: 0 12px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.background5};
`;

const Time = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
