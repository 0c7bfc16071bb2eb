/*
 * Lays the booster's icon and the bought label over the top of the picture. The label is
 * positioned on its own, so it stays at the right whether or not there is a booster.
 */
import styled from 'styled-components/native';
import { BoosterLabel } from '../shared/BoosterLabel';
import { BuyedLabel, type BuyedLabelProps } from './BuyedLabel';

type TopLabelsProps = { isBooster: boolean; label?: BuyedLabelProps['label'] | null };

export const TopLabels = ({ isBooster, label }: TopLabelsProps) => (
  <Overlay>
    {isBooster && <BoosterLabel />}
    {label && (
      <RightEnd>
        <BuyedLabel label={label} />
      </RightEnd>
    )}
  </Overlay>
);

/**
 * Being as wide as its parent but moved by 4px, it ends 4px beyond the parent's right edge. The
 * label's right offset of 6px therefore leaves a gap of 2px.
 */
const Overlay = styled.View`
  position: absolute;
  top: 4px;
  left: 4px;
  flex-direction: row;
  flex-wrap: wrap;
  width: 100%;
`;

// keeps a long label from covering the booster's icon
const RightEnd = styled.View`
  position: absolute;
  right: 6px;
  left: 24px;
  align-items: flex-end;
`;
