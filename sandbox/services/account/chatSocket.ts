import { sockets } from '../../control/sockets.ts';
import type { TextSocket } from '../../server/webSocket.ts';
import { accountByToken } from '../../store/sessions.ts';
import type { Store } from '../../store/store.ts';

/** Without heartbeats a client may take the connection for lost. */
const HEARTBEAT = 25_000;

type Announcement = { accountId: string; frame: object };

const parse = (text: string): { cmd?: string; args?: { token?: string } } => {
  try {
    return JSON.parse(text);
  } catch {
    // the client's keep-alive isn't JSON and needs no answer
    return {};
  }
};

/** A SockJS client requests this before it connects. */
export const socketInfo = {
  json: { websocket: true, cookie_needed: false, origins: ['*:*'], entropy: 410_000_001 },
};

/** SockJS over a WebSocket: "o" opens, "h" is a heartbeat, "a[…]" holds texts, "c[…]" closes. */
export function serveChatSocket(socket: TextSocket, store: Store) {
  let accountId: string | undefined;

  const connection = {
    login: undefined as string | undefined,
    send: (text: string) => socket.send(`a${JSON.stringify([text])}`),
    close: (code?: number, reason = '') => {
      if (!code) return socket.destroy();
      socket.send(`c${JSON.stringify([code, reason])}`);
      socket.close();
    },
  };
  const tell = (frame: object) => connection.send(JSON.stringify(frame));
  const onChange = ({ accountId: id, frame }: Announcement) => {
    if (id === accountId) tell(frame);
  };

  const signIn = (token?: string) => {
    const account = accountByToken(store, token);
    if (!account) return connection.close(4001, 'Unauthorized');
    accountId = account.id;
    connection.login = account.login;
    tell({ cmd: 'authorized', data: {} });
  };

  socket.onText((payload) => {
    for (const text of JSON.parse(payload) as string[]) {
      const { cmd, args } = parse(text);
      if (cmd === 'auth') signIn(args?.token);
      sockets.note(connection.login, text);
    }
  });

  const heartbeat = setInterval(() => socket.send('h'), HEARTBEAT);
  store.changes.on('chat', onChange);
  sockets.add(connection);
  socket.onClose(() => {
    clearInterval(heartbeat);
    store.changes.off('chat', onChange);
    sockets.remove(connection);
  });
  socket.send('o');
}
