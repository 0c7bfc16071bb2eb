import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { fireEvent, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { i18n } from '@/i18n/i18n';
import { captureException } from '@/platform/errorReporter';
import { render } from '@/testing/render';
import { BlockBoundary } from './BlockBoundary';
import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@/platform/errorReporter', () => ({ captureException: jest.fn() }));

const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
const page = (content: ReactNode) => (
  <>
    {content}
    the rest
  </>
);

/** A number where the server has always sent a text. */
const odd = 250 as unknown as string;
const Price = ({ value }: { value: string }) => value.trim();

let answer: string;
const Block = () => <Price value={answer} />;

// React itself writes every caught failure to the console
beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

it('lets a failed part leave its place, reports it once, and gives the next subject its chance', () => {
  const card = (value: string) =>
    page(
      <ErrorBoundary place="card" subject={value}>
        <Price value={value} />
      </ErrorBoundary>,
    );
  const { container, rerender } = render(card(odd));
  expect(container.textContent).toBe('the rest');
  rerender(card(odd));
  expect(jest.mocked(captureException).mock.calls).toEqual([
    [expect.any(TypeError), expect.objectContaining({ tags: { place: 'card' } })],
  ]);
  rerender(card('250 €'));
  expect(container.textContent).toBe('250 €the rest');
});

it('draws a failed block again when it is asked to, without the answers that broke it', () => {
  answer = odd;
  client.cache.reset = jest.fn(async () => {
    answer = '250 €';
  });
  const { container } = render(
    page(
      <BlockBoundary place="block">
        <Block />
      </BlockBoundary>,
    ),
    { client },
  );
  expect(container.textContent).toContain('the rest');
  fireEvent.click(screen.getByText(i18n.t('repeat')));
  expect(container.textContent).toBe('250 €the rest');
});
