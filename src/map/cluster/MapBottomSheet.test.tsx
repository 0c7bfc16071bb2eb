/*
 * Checks that a closing sheet keeps what it last showed and that a reopened one shows loading
 * instead of an old error. The mocked ModalSheet renders its children even when hidden, so the
 * content can still be read after visible turns false.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable, type Observer } from '@apollo/client';
import { act, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { render } from '@/testing/render';
import { MapBottomSheet } from './MapBottomSheet';

// stays visible, like a sheet that is closing
jest.mock('@/components/sheet/ModalSheet', () => ({
  ModalSheet: ({ children }: { children: ReactNode }) => children,
}));

it('keeps its content while it closes, and loads again when it is reopened', async () => {
  // Requests stay pending until the test fails one.
  const asked: Observer<object>[] = [];
  const link = new ApolloLink(
    () => new Observable((observer: Observer<object>) => void asked.push(observer)),
  );
  const sheet = (visible: boolean) => (
    <MapBottomSheet visible={visible} id={7} type="Cluster" onBottomSheetClose={() => {}} />
  );
  const { rerender } = render(sheet(true), {
    client: new ApolloClient({ link, cache: new InMemoryCache() }),
  });
  rerender(sheet(false));
  expect(screen.getByTestId('loading-indicator')).toBeTruthy();

  rerender(sheet(true));
  await act(async () => asked.at(-1)?.error?.(new Error('down')));
  rerender(sheet(false));
  expect(screen.getByRole('link', { name: 'Încearcă din nou' })).toBeTruthy();

  // Visible again, the sheet shows the live request in place of the kept failure.
  rerender(sheet(true));
  expect(screen.getByTestId('loading-indicator')).toBeTruthy();
  expect(asked).toHaveLength(2);
});
