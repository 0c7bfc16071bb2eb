/*
 * Turns groups of display rows into cards that open and close one by one. Each card holds its own
 * state, so closing one leaves the others as they are. A row's text comes from the translated
 * amount if there is one, otherwise from featureValue.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Body1 } from '@/components/text/Typography';
import { countedUnit } from '@/i18n/textOf';
import { Card, CardTitle } from '../Card';
import type { DisplayGroup } from './displayGroups';

/** A card for each group of characteristics. */
export const AdCharacteristics = ({ groups }: { groups: DisplayGroup[] }) =>
  groups.map((group, position) =>
    group.controls.length ? <AdCharacteristicGroup key={position} group={group} /> : null,
  );

/**
 * Cards start open. Closing one removes its rows from the tree instead of hiding them, and the
 * header stays as the control that brings them back.
 */
function AdCharacteristicGroup({ group: { title, controls } }: { group: DisplayGroup }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isExpanded, setIsExpanded] = useState(true);

  // A featureValue of true gives a row with a label alone. For an amount the number and the
  // translated unit are joined here: without a number the unit is counted as for 0, and trim
  // removes the space left in front.
  return (
    <Card testID="ad-characteristics">
      <Toggle
        aria-expanded={isExpanded}
        aria-label={title ?? undefined}
        onPress={() => setIsExpanded(!isExpanded)}
      >
        <Title weight="medium">{title}</Title>
        <Icon name={isExpanded ? 'arow_up_2p' : 'arow_down_2p'} size={24} color={colors.labelColor2} />
      </Toggle>
      {isExpanded &&
        controls.map(({ id, title: label, featureValue, amount }) => (
          <Row key={id}>
            <Label>{label}</Label>
            {featureValue !== true && (
              <Value>
                {amount
                  ? `${amount.value ?? ''} ${countedUnit(t, amount.unit, amount.value ?? 0)}`.trim()
                  : featureValue}
              </Value>
            )}
          </Row>
        ))}
    </Card>
  );
}

const Toggle = styled(Pressable)`
  flex-direction: row;
  align-items: center;
`;

/**
 * Takes the width that the arrow leaves, which keeps the arrow at the card's edge. The zero
 * minimum lets a long title wrap.
 */
const Title = styled(CardTitle)`
  flex: 1;
  min-width: 0;
`;

const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
  margin-top: 8px;
`;

const Label = styled(Body1)`
  flex-shrink: 1;
  min-width: 0;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

// doesn't shrink: a long label wraps first
const Value = styled(Body1)`
  flex-shrink: 0;
  max-width: 65%;
  margin-left: 10px;
  text-align: right;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
