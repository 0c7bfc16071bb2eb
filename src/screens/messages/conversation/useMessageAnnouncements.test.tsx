/*
 * Renders useMessageAnnouncements first without messages and then with a growing list, and
 * compares what the mocked announce receives after each render. The steps depend on their order,
 * since the hook compares each list with the one it saw before.
 */
import { renderHook } from '@testing-library/react';
import type { ChatMessage } from '@/api/rest/chat';
import '@/i18n/i18n';
import { announce } from '@/platform/announce';
import { useMessageAnnouncements } from './useMessageAnnouncements';

jest.mock('@/platform/announce', () => ({ announce: jest.fn() }));

const said = (id: number, text: string, direction = 'incoming') =>
  ({ id, text, direction, contentType: 'text', contactLogin: 'ion' }) as ChatMessage;

it('announces new messages, but not those that were there before or are loaded by scrolling', () => {
  const messages: ChatMessage[] = [];
  const initialProps: Parameters<typeof useMessageAnnouncements>[0] = { hasNewest: true, isInFront: true };
  const { rerender } = renderHook(useMessageAnnouncements, { initialProps });
  const add = (message: ChatMessage, changes = {}) => {
    messages.push(message);
    jest.mocked(announce).mockClear();
    // The hook's effect depends on the array's identity, so without the copy the pushed message
    // would go unnoticed.
    rerender({ ...initialProps, messages: [...messages], ...changes });
    return jest.mocked(announce).mock.calls.flat();
  };

  expect(add(said(1, 'Salut'))).toEqual([]);
  expect(add(said(2, 'Mai e valabil?', 'outgoing'))).toEqual(['Mesajul a fost trimis']);
  messages.push(said(3, 'Da'));
  expect(add(said(4, 'Veniți &amp; vedeți'))).toEqual(['ion: Da\nVeniți & vedeți']);
  // Message 5 is recorded although nobody hears of it, so the next step announces 6 alone.
  expect(add(said(5, 'Azi?'), { isInFront: false })).toEqual([]);
  // the page around a found message, and a newer one that is loaded by scrolling
  expect(add(said(6, 'Pe la șase'), { hasNewest: false })).toEqual(['ion: Pe la șase']);
  expect(add(said(7, 'Bine'))).toEqual([]);

  const offer = (status: string) =>
    ({
      ...said(8, ''),
      contentType: 'bid',
      bid: { status, owner: 'BUYER', price: '50', currency: 'eur' },
    }) as ChatMessage;
  add(offer('STARTED_BID'));
  // The answered offer takes the place of the open one under the same id 8: no message is newer,
  // and the text comes from the changed status alone.
  messages.pop();
  expect(add(offer('ACCEPTED_BID'))).toEqual([expect.stringMatching(/50 eur$/)]);
});
