/*
 * Checks useReadAloud by rendering it with more messages step by step and collecting the
 * announcements that each render causes. What a step expects rests on the list and flags of the
 * step before, so the steps can't be reordered.
 */
import { renderHook } from '@testing-library/react';
import type { ChatMessage } from '@/api/rest/chat';
import '@/i18n/i18n';
import { announce } from '@/platform/announce';
import { useReadAloud } from './useReadAloud';

jest.mock('@/platform/announce', () => ({ announce: jest.fn() }));

const said = (id: number, text: string, direction = 'incoming') =>
  ({ id, text, direction, contentType: 'text', contactLogin: 'ion' }) as ChatMessage;

it('reads out what comes of a conversation meanwhile, not what was there or comes by scrolling', () => {
  const held: ChatMessage[] = [];
  const initialProps: Parameters<typeof useReadAloud>[0] = { isWhole: true, isInFront: true };
  const { rerender } = renderHook(useReadAloud, { initialProps });
  const bring = (message: ChatMessage, changes = {}) => {
    held.push(message);
    // Drops the calls of earlier renders, so that the returned array holds the texts of this one
    // alone.
    jest.mocked(announce).mockClear();
    rerender({ ...initialProps, messages: [...held], ...changes });
    return jest.mocked(announce).mock.calls.flat();
  };

  // There is no earlier list to compare with yet, so this one just becomes the base for the next
  // step.
  expect(bring(said(1, 'Salut'))).toEqual([]);
  expect(bring(said(2, 'Mai e valabil?', 'outgoing'))).toEqual(['Mesajul a fost trimis']);
  held.push(said(3, 'Da'));
  expect(bring(said(4, 'Veniți &amp; vedeți'))).toEqual(['ion: Da\nVeniți & vedeți']);
  expect(bring(said(5, 'Azi?'), { isInFront: false })).toEqual([]);
  // the page around a found message, and the newer one that its reader asks for
  expect(bring(said(6, 'Pe la șase'), { isWhole: false })).toEqual(['ion: Pe la șase']);
  // Silent because the list before it wasn't whole, although isWhole is true again in this render.
  expect(bring(said(7, 'Bine'))).toEqual([]);

  const offer = (status: string) =>
    ({
      ...said(8, ''),
      contentType: 'bid',
      bid: { status, owner: 'BUYER', price: '50', currency: 'eur' },
    }) as ChatMessage;
  bring(offer('STARTED_BID'));
  held.pop();
  expect(bring(offer('ACCEPTED_BID'))).toEqual([expect.stringMatching(/50 eur$/)]);
});
