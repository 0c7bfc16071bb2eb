/*
 * Puts `PagedList` through filled, waiting, empty and failed states without a server. A case names
 * the function that answers for the first page and, where it differs, the one for later pages.
 * `Example` passes them to the real `useAdvertPages`, so the states come about as they do on a
 * screen. Rows are plain strings.
 */
import styled from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { Case } from '@/components/gallery/Case';
import { PagedList } from '@/components/list/PagedList';
import { Body2 } from '@/components/text/Typography';
import { type AdvertPage, useAdvertPages } from './useAdvertPages';

const PAGE = 6;
const BANNER = 'banner';

/**
 * `page` is the number of pages loaded before: page 1 holds adverts 7 to 12 and a banner, and page
 * 2 is the last, which makes 21 rows.
 */
const answers = {
  pages: async (page: number) => ({
    rows: [...Array.from({ length: PAGE }, (_, i) => `Anunțul ${page * PAGE + i + 1}`), BANNER],
    isLast: page === 2,
  }),
  // Never settles, so the list goes on waiting.
  waiting: () => new Promise<never>(() => {}),
  nothing: async () => ({ rows: [] }),
  failure: async () => {
    throw new Error('Serviciul nu răspunde');
  },
};

type Answer = (page: number) => Promise<AdvertPage<string>>;

const isBanner = (row: string) => row === BANNER;
/**
 * The banner's text is the same on all pages, and only the index tells them apart: `banner6`,
 * `banner13`, `banner20`.
 */
const keyOf = (row: string, index: number) => `${row}${index}`;

const drawAs = (cardType: 'horizontal' | 'vertical') => (row: string, index: number) =>
  isBanner(row) ? (
    <Banner>
      <Name>{row}</Name>
    </Banner>
  ) : (
    <AdListItem ad={{ id: row, title: row }} cardType={cardType} index={index} />
  );
/**
 * Made once here, because a function made while rendering would be new each time and the cards
 * would be drawn again.
 */
const drawRow = drawAs('horizontal');
const drawCell = drawAs('vertical');

function Example({ first, next = first, isGrid }: { first: Answer; next?: Answer; isGrid?: boolean }) {
  const list = useAdvertPages<AdvertPage<string>>({
    // No loaded pages means a start or a refresh, so a refresh asks `first` again even where
    // `next` fails.
    askPage: ({ length }) => (length ? next : first)(length),
  });
  return (
    <PagedList
      list={list}
      isGrid={isGrid}
      renderRow={isGrid ? drawCell : drawRow}
      isWide={isBanner}
      keyOf={keyOf}
      testIdOf={keyOf}
      emptyText="empty_list"
    />
  );
}

const { pages, waiting, nothing, failure } = answers;
const cases: [name: string, props: Parameters<typeof Example>[0]][] = [
  ['rows', { first: pages }],
  ['grid', { first: pages, isGrid: true }],
  ['awaited', { first: waiting }],
  ['awaited grid', { first: waiting, isGrid: true }],
  ['next page awaited', { first: pages, next: waiting, isGrid: true }],
  ['next page failed', { first: pages, next: failure }],
  ['empty', { first: nothing }],
  ['failed', { first: failure }],
];

const Cases = () =>
  cases.map(([name, props]) => (
    <Case key={name} name={name} height={460} isWide>
      <Example {...props} />
    </Case>
  ));

const Banner = styled.View`
  align-items: center;
  justify-content: center;
  height: 60px;
  background-color: ${({ theme }) => theme.colors.systemFill2};
`;

const Name = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

export const entry = { title: 'PagedList', Cases };
