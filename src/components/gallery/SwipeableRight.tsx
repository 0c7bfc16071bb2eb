/*
 * Shows the action panel behind a swipeable row in two ways. The entries of panels are drawn
 * openly, each in a row of fixed height, to compare the buttons' looks. The last Case puts the
 * panel under two real rows that share one openRow, so the swipe itself can be tried.
 */
import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { SwipeableRight } from '@/components/rows/SwipeableRight';
import { SwipedRow, useOpenRow } from '@/components/rows/SwipedRow';
import { Body2 } from '@/components/text/Typography';
import { Case } from './Case';

/**
 * Taken from the component's props, so the samples fail type checking when the shape of a button
 * changes.
 */
type Buttons = ComponentProps<typeof SwipeableRight>['buttons'];

/**
 * The height equals the 90px of Row and ListRow below, so a button fills the row exactly; change
 * them together.
 */
const size = { buttonHeight: '90px', buttonWidth: '100px' };
/**
 * The base button that the other samples copy and vary.
 */
const remove: Buttons[number] = {
  key: 'remove',
  onPress: () => {},
  styleButton: { ...size, buttonBg: 'rgba(255, 99, 76, 1)' },
};

/**
 * The copies are shallow: giving a new styleButton replaces the whole object. The two-button panel
 * uses this to drop the fixed width of 100px, while the title panel spreads the old styleButton
 * again to keep its size and colour.
 */
const panels: Record<string, Buttons> = {
  'one button': [remove],
  'two buttons': [
    { ...remove, styleButton: { buttonHeight: '90px', buttonBg: 'rgba(255, 99, 76, 1)' } },
    {
      key: 'block',
      onPress: () => {},
      styleButton: { buttonHeight: '90px', buttonBg: 'gray' },
      styleIcon: { iconName: 'lock_1' },
    },
  ],
  title: [{ ...remove, styleButton: { ...remove.styleButton, title: 'Șterge' } }],
  loading: [{ ...remove, loading: true }],
};

function Cases() {
  // Both rows get this same value. With one call per row, neither could know about the other.
  const openRow = useOpenRow();

  return (
    <>
      {Object.entries(panels).map(([name, buttons]) => (
        <Case key={name} name={name}>
          <Row>
            <SwipeableRight buttons={buttons} itemId="1" />
          </Row>
        </Case>
      ))}
      <Case name="under a row: swipe it to the left, then the other one">
        {['Toyota Corolla 2019', 'Skoda Octavia 2021'].map((name) => (
          <SwipedRow
            key={name}
            openRow={openRow}
            actions={<SwipeableRight buttons={[remove]} itemId={name} />}
          >
            <ListRow>
              <Text>{name}</Text>
            </ListRow>
          </SwipedRow>
        ))}
      </Case>
    </>
  );
}

const Row = styled.View`
  flex-direction: row;
  height: 90px;
`;

const ListRow = styled.View`
  justify-content: center;
  height: 90px;
  padding: 16px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Text = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

export const entry = { title: 'SwipeableRight', Cases };
