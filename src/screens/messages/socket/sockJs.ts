import { WebSocketState } from '@/config/chat';

export type SocketClose = { code?: number; reason?: string };

type Events = { open: undefined; message: string; close: SocketClose };
type Listener<Name extends keyof Events> = (event: Events[Name]) => void;

export type SockJs = {
  readonly readyState: WebSocketState;
  /** Returns a function that removes the listener. */
  on<Name extends keyof Events>(name: Name, listener: Listener<Name>): () => void;
  send(text: string): void;
  close(): void;
};

/**
 * Servers of this protocol send a heartbeat every 25 seconds. Without this limit phones may not notice a lost
 * connection for minutes.
 */
const SILENCE_LIMIT = 60_000;

const randomText = () => Math.random().toString(36).slice(2, 10).padEnd(8, '0');

/** The server number and the session are random, but each connection needs its own. */
const sessionAddress = (address: string) => {
  const server = String(Math.floor(Math.random() * 1000)).padStart(3, '0');
  return `${address.replace(/^http/, 'ws').replace(/\/+$/, '')}/${server}/${randomText()}/websocket`;
};

/** The frame's content; empty if the frame is damaged. */
const parseList = (content: string): unknown[] => {
  try {
    const list = JSON.parse(content);
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
};

/**
 * A client of the SockJS protocol, over the transport that phones and browsers have in common. The first letter of a
 * frame is its type: "o" opens, "h" is a heartbeat, "a[…]" has texts, "c[…]" closes with a code.
 */
export function openSockJs(address: string): SockJs {
  const listeners = {
    open: new Set<Listener<'open'>>(),
    message: new Set<Listener<'message'>>(),
    close: new Set<Listener<'close'>>(),
  };
  const socket = new WebSocket(sessionAddress(address));
  let readyState = WebSocketState.CONNECTING;
  let silence: ReturnType<typeof setTimeout>;

  const end = (event: SocketClose) => {
    if (readyState === WebSocketState.CLOSED) return;
    readyState = WebSocketState.CLOSED;
    clearTimeout(silence);
    // phones still deliver pending messages, which would reopen the connection
    socket.onmessage = null;
    socket.close();
    for (const listener of listeners.close) listener(event);
  };
  const watchSilence = () => {
    clearTimeout(silence);
    silence = setTimeout(() => end({}), SILENCE_LIMIT);
  };

  watchSilence();
  socket.onclose = ({ code, reason }) => end({ code, reason });
  socket.onmessage = ({ data }) => {
    watchSilence();
    const [kind, content] = [String(data)[0], String(data).slice(1)];
    if (kind === 'o') {
      readyState = WebSocketState.OPEN;
      for (const listener of listeners.open) listener(undefined);
    } else if (kind === 'a') {
      for (const text of parseList(content)) {
        for (const listener of listeners.message) listener(String(text));
      }
    } else if (kind === 'c') {
      const [code, reason] = parseList(content) as [number?, string?];
      end({ code, reason });
    }
  };

  return {
    get readyState() {
      return readyState;
    },
    on(name, listener) {
      const set = listeners[name] as Set<typeof listener>;
      set.add(listener);
      return () => set.delete(listener);
    },
    send: (text) => socket.send(JSON.stringify([text])),
    close: () => end({ code: 1000 }),
  };
}
