/*
 * Drives `useWebSocket` through a fake global `WebSocket`, so the frames given to `hear` pass
 * through the real frame parsing and reconnect logic. Fake timers move the pings, the silence
 * limit and the reconnect delay. The three mocked conditions start as true, so `open` with a token
 * creates a socket at once, and the helpers then act on the newest one.
 */
import { act, renderHook } from '@testing-library/react';
import { useIsAppInFront } from '@/platform/appState';
import { useIsConnected } from '@/platform/reachability';
import { useWebSocket } from './useWebSocket';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn(() => true) }));
jest.mock('@/platform/appState', () => ({ useIsAppInFront: jest.fn(() => true) }));
jest.mock('@/platform/reachability', () => ({ useIsConnected: jest.fn(() => true) }));

const { useIsFocused } = jest.requireMock('@react-navigation/native') as { useIsFocused: jest.Mock };

/** The client's side of each connection, in the order of opening. */
class FakeSocket {
  static all: FakeSocket[] = [];
  sent: string[] = [];
  isClosed = false;
  onmessage?: ((event: { data: string }) => void) | null;
  onclose?: (event: { code?: number; reason?: string }) => void;
  constructor(readonly url: string) {
    FakeSocket.all.push(this);
  }
  send(frame: string) {
    // A sent frame is a JSON list of texts, so '["__ping__"]' is recorded as '__ping__'.
    this.sent.push(...JSON.parse(frame));
  }
  close() {
    this.isClosed = true;
  }
}

const socket = () => FakeSocket.all.at(-1)!;
const count = () => FakeSocket.all.length;
/**
 * The call is optional because a closed connection has its `onmessage` set to null.
 */
const hear = (data: string) => act(() => socket().onmessage?.({ data }));
const lose = (code?: number) => act(() => socket().onclose?.({ code }));
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
/**
 * Encoded twice: the frame holds a list of texts, and the text is itself JSON.
 */
const authorized = `a${JSON.stringify([JSON.stringify({ cmd: 'authorized' })])}`;

const { WebSocket } = globalThis;
beforeEach(() => {
  jest.useFakeTimers();
  FakeSocket.all = [];
  globalThis.WebSocket = FakeSocket as never;
});
afterEach(() => {
  jest.useRealTimers();
  globalThis.WebSocket = WebSocket;
});

const open = (token = 'secret', onText = (_text: string) => {}) =>
  renderHook(() => useWebSocket(token, onText));

test('a socket authenticates itself, and sends a ping every five seconds', () => {
  open();
  expect(socket().url).toMatch(/^ws:.*\/account\/chat\/socket\/im\/\d{3}\/\w{8}\/websocket$/);
  wait(6000);
  expect(socket().sent).toEqual([]);
  hear('o');
  wait(10_000);
  expect(socket().sent).toEqual(['{"cmd":"auth","args":{"token":"secret"}}', '__ping__', '__ping__']);
  const closed = socket();
  lose(1006);
  // Long enough for another ping after 5 seconds, but shorter than the reconnect delay of 10.
  wait(9000);
  expect(closed.sent).toHaveLength(3);
});

test('no socket is opened without a token', () => {
  open('');
  expect(count()).toBe(0);
});

test.each([
  [1006, 10_000],
  [1002, 10_000],
  [1000, 0],
  [undefined, 0],
])('after a close with %s the next socket opens %s ms later', (code, delay) => {
  open();
  lose(code);
  if (delay) {
    wait(delay - 1);
    expect(count()).toBe(1);
    wait(1);
  }
  expect(count()).toBe(2);
});

test('the first message of a new connection is handled before the next render', () => {
  const onText = jest.fn();
  open('secret', onText);
  // Both events share one `act`, so nothing renders between them. The close connects
  // synchronously, and `socket()` on the next line is already the second connection.
  act(() => {
    socket().onclose?.({ code: 1000 });
    socket().onmessage?.({ data: authorized });
    expect(onText).toHaveBeenCalledWith(JSON.stringify({ cmd: 'authorized' }));
  });
});

test('a damaged frame is ignored', () => {
  const onText = jest.fn();
  open('secret', onText);
  // The first two fail to parse, "null" is no list, and the last two have no known type.
  for (const frame of ['a', 'a["cut', 'anull', '', 'x']) hear(frame);
  expect(onText).not.toHaveBeenCalled();
  hear(authorized);
  expect(onText).toHaveBeenCalledTimes(1);
  // Without content there is no code, which counts as a normal close and reconnects at once.
  hear('c');
  expect(count()).toBe(2);
});

test('a refused authentication is retried only after a delay', () => {
  open();
  // The first refusal reconnects at once, the second makes `refusals` 2 and waits. "authorized"
  // resets it, so the later close with 1000 is again retried at once.
  hear('c[4001,"Unauthorized"]');
  hear('c[4001,"Unauthorized"]');
  expect(count()).toBe(2);
  wait(10_000);
  expect(count()).toBe(3);
  hear(authorized);
  lose(1000);
  expect(count()).toBe(4);
});

test.each([
  ['the screen is left', useIsFocused],
  ['the app is left', jest.mocked(useIsAppInFront)],
  ['the network is gone', jest.mocked(useIsConnected)],
])(
  '%s: the socket closes, a scheduled reconnect is cancelled, and a new socket opens on return',
  (_, condition) => {
    const { rerender } = open();
    condition.mockReturnValue(false);
    rerender();
    expect(socket().isClosed).toBe(true);
    condition.mockReturnValue(true);
    rerender();
    expect(count()).toBe(2);

    lose(1006);
    condition.mockReturnValue(false);
    rerender();
    wait(20_000);
    expect(count()).toBe(2);
    condition.mockReturnValue(true);
    rerender();
    expect(count()).toBe(3);
  },
);

test('a message that arrives after the screen was closed opens no connection', () => {
  const left = open();
  left.unmount();
  open();
  hear('o');
  // Unmounting has set this handler to null, so the first socket sends nothing. The second sends
  // its authentication and one ping.
  FakeSocket.all[0]!.onmessage?.({ data: 'o' });
  wait(5000);
  expect(FakeSocket.all.map(({ sent }) => sent.length)).toEqual([0, 2]);
});

test('a connection without heartbeats is replaced', () => {
  open();
  hear('o');
  // 100 seconds pass in all, but the heartbeat restarts the limit of 60, which ends only after the
  // last 10.
  wait(50_000);
  hear('h');
  wait(50_000);
  expect(count()).toBe(1);
  wait(10_000);
  expect(count()).toBe(2);
});
