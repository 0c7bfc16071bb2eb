type OpenSocket = {
  /** Undefined until the client has signed in over the socket. */
  login?: string;
  /** Sends the text unchanged. */
  send(text: string): void;
  /** Without a code the connection breaks without a closing frame. */
  close(code?: number, reason?: string): void;
};

const limit = 5000;
let received: { login?: string; text: string }[] = [];
const open = new Set<OpenSocket>();

/** The user's open sockets, or all without a login. */
const socketsOf = (login: string | undefined) =>
  [...open].filter((socket) => !login || socket.login === login);

/** The chat's open sockets, and what the app has sent over them. */
export const sockets = {
  add: (socket: OpenSocket) => open.add(socket),
  remove: (socket: OpenSocket) => open.delete(socket),
  note(login: string | undefined, text: string) {
    received.push({ login, text });
    if (received.length > limit) received.shift();
  },
  clear() {
    received = [];
  },
  all: () => ({ open: [...open].map(({ login }) => ({ login: login ?? null })), received }),
  send(login: string | undefined, text: string) {
    for (const socket of socketsOf(login)) socket.send(text);
  },
  close(login: string | undefined, code?: number, reason?: string) {
    for (const socket of socketsOf(login)) socket.close(code, reason);
  },
};
