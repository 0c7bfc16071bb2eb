/*
 * Shows four switches side by side, where only the first keeps its value in state and can be
 * flipped. The others have a fixed value and an empty handler, so a press can't change them.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import Switcher from '@/components/buttons/Switcher';
import { Case } from './Case';

function Cases() {
  const [isOn, setIsOn] = useState(true);

  return (
    <Case name="live, off, disabled on, disabled off">
      <Row>
        <Switcher value={isOn} onChange={setIsOn} />
        <Switcher value={false} onChange={() => {}} />
        <Switcher value disabled onChange={() => {}} />
        <Switcher value={false} disabled onChange={() => {}} />
      </Row>
    </Case>
  );
}

const Row = styled.View`
  flex-direction: row;
  gap: 24px;
  padding: 8px;
`;

export const entry = { title: 'Switcher', Cases };
