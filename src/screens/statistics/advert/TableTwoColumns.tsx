/*
 * Draws a table of two columns that starts short and grows by a button. The caller supplies ready
 * cells; the table keeps the number of shown rows as its own state and cuts the items to it. The
 * titles and the total are drawn even without items. The exported cells let callers match the look
 * of the table's own.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Body2 } from '@/components/text/Typography';

/** The content of a row, spread over its width. */
type Item = { column1: ReactNode; column2: ReactNode };

type Props = {
  titles: { title1: string; title2: string };
  items: Item[];
  loading: boolean;
  /** Rows at first, and further ones at each press. */
  showPerPage?: number;
  total: string;
  footerItem?: Item;
};

export function TableTwoColumns({ titles, items, loading, showPerPage = 5, total, footerItem }: Props) {
  const { t } = useTranslation();
  // `showPerPage` gives just the first value. New data or a reload leaves the count as it is,
  // because this state stands above the return for loading.
  const [shown, setShown] = useState(showPerPage);
  // `shown` may exceed the data: with 7 rows and steps of 6 it goes from 6 to 12, which counts as
  // whole, and the next press returns to 6.
  const isWhole = shown >= items.length;

  if (loading) return <LoadingIndicator size="large" />;
  return (
    <Table>
      <Row>
        <RowTitle>{titles.title1}</RowTitle>
        <ValueTitle>{titles.title2}</ValueTitle>
      </Row>
      {items.slice(0, shown).map(({ column1, column2 }, index) => (
        <Row key={index}>
          {column1}
          {column2}
        </Row>
      ))}
      {items.length > showPerPage && (
        <ControlRow>
          <Pressable hitSlop={6} onPress={() => setShown(isWhole ? showPerPage : shown + showPerPage)}>
            <Link>{t(isWhole ? 'show_less' : 'show_more')}</Link>
          </Pressable>
        </ControlRow>
      )}
      {footerItem && (
        <FooterRow>
          {footerItem.column1}
          {footerItem.column2}
        </FooterRow>
      )}
      <FooterRow>
        <Cell weight="bold">{t('total')}</Cell>
        <ValueCell weight="bold">{total}</ValueCell>
      </FooterRow>
    </Table>
  );
}

export const Cell = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

export const Link = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;

/** A long title in the table's footer. */
export const FootCell = styled(Cell)`
  width: 160px;
`;

/**
 * As wide as the minimum of `ValueTitle`, so the values stand centred under a short title.
 */
export const ValueCell = styled(Cell)`
  width: 56px;
  text-align: center;
`;

const RowTitle = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

// some titles are wider than the values below
const ValueTitle = styled(RowTitle)`
  min-width: 56px;
  text-align: center;
`;

const Table = styled.View`
  padding: 0 16px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.systemFill3};
`;

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 8px;
`;

const Row = styled(Line)`
  height: 32px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.background1};
`;

/**
 * Has no border, as the row above and the footer row below draw their own.
 */
const ControlRow = styled(Line)`
  height: 32px;
`;

/**
 * A minimum and not a fixed height, so a text that wraps in `FootCell` can make the row taller.
 */
const FooterRow = styled(Line)`
  min-height: 32px;
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.background1};
`;
