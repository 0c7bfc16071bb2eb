/*
 * Draws a dot beside each text and one thin line through the dots. The line is a single view whose
 * length follows from the number of texts, so all rows need the same fixed height.
 */
import styled from 'styled-components/native';
import { Body2 } from '@/components/text/Typography';

type Props = {
  list: string[];
  /** The height of a row. */
  itemHeight?: number;
  /**
   * Without it, or with 0, the margin is 32.
   */
  mt?: number;
};

const DOT = 12;

/** The benefits of a service: short texts joined by a line. */
export function GreenInfoList({ list, itemHeight = 36, mt }: Props) {
  // The first dot's centre is 10px down for any `itemHeight`: with 36 the rows move up by 8, and
  // half a row is 18. The line starts at the top of that dot, 10 - 6 = 4. For three texts it is 2
  // * 36 = 72 long and ends at the top of the last dot.
  return (
    <List style={{ marginTop: mt || 32 }}>
      <Line style={{ height: (list.length - 1) * itemHeight }} />
      <Rows style={{ marginTop: -(itemHeight - 20) / 2 }}>
        {list.map((text) => (
          <Row key={text} style={{ height: itemHeight }}>
            <Dot />
            <Text>{text}</Text>
          </Row>
        ))}
      </Rows>
    </List>
  );
}

const List = styled.View`
  position: relative;
`;

/**
 * `left` centres the line on the dots, (12 - 1) / 2 = 5.5, so it has to change together with
 * `DOT`.
 */
const Line = styled.View`
  position: absolute;
  top: 4px;
  left: 5.5px;
  width: 1px;
  background-color: ${({ theme }) => theme.colors.green};
`;

const Rows = styled.View``;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
`;

const Dot = styled.View`
  width: ${DOT}px;
  height: ${DOT}px;
  border-radius: ${DOT / 2}px;
  background-color: ${({ theme }) => theme.colors.green};
`;

const Text = styled(Body2)`
  flex: 1;
  margin-left: 12px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
