import { WebSocketState } from '@/config/chat';

export type SocketClose = { code?: number; reason?: string };

type Events = { open: undefined; message: string; close: SocketClose };
type Listener<Name extends keyof Events> = (event: Events[Name]) => void;

export type SockJs = {
  readonly readyState: WebSocketState;
  /** Returns what takes the listener away again. */
  on<Name extends keyof Events>(name: Name, listener: Listener<Name>): () => void;
  send(text: string): void;
  close(): void;
};

/**
 * Servers of this protocol say something every 25 seconds. A phone may not notice for minutes that a connection is
 * gone.
 */
const SILENCE_LIMIT = 60_000;

const randomText = () => Math.random().toString(36).slice(2, 10).padEnd(8, '0');

/** Any server number and session will do, as long as no two connections share them. */
const sessionAddress = (address: string) => {
  const server = String(Math.floor(Math.random() * 1000)).padStart(3, '0');
  return `${address.replace(/^http/, 'ws').replace(/\/+$/, '')}/${server}/${randomText()}/websocket`;
};

/** What a frame carries; nothing when it has been cut or spoilt on the way. */
const listIn = (content: string): unknown[] => {
  try {
    const list = JSON.parse(content);
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
};

/**
 * A client of the SockJS protocol over the one of its transports that phones and browsers have in common. Each frame
 * begins with a letter: "o" opens, "h" is a heartbeat, "a[…]" brings texts, "c[…]" closes with a code.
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
    // phones still bring what was on its way, and the connection would open again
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
      for (const text of listIn(content)) {
        for (const listener of listeners.message) listener(String(text));
      }
    } else if (kind === 'c') {
      const [code, reason] = listIn(content) as [number?, string?];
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
