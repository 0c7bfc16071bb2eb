import { socketUrl } from '@/config/backends';
import { openSockJs, type SockJs } from './sockJs';

const KEEP_ALIVE = '__ping__';
const KEEP_ALIVE_INTERVAL = 5000;

// one for the whole app: the previous screen's socket may close after the next screen's socket has opened
let pinged: { socket: SockJs; timer: ReturnType<typeof setInterval> } | undefined;

const stopPingSocket = (socket: SockJs) => {
  if (pinged?.socket !== socket) return;
  clearInterval(pinged.timer);
  pinged = undefined;
};

const pingSocket = (socket: SockJs) => {
  if (pinged) stopPingSocket(pinged.socket);
  pinged = { socket, timer: setInterval(() => socket.send(KEEP_ALIVE), KEEP_ALIVE_INTERVAL) };
};

/** Opens a socket that authenticates with the token; undefined without a token. */
export function connectWs(token: string): SockJs | undefined {
  if (!token) return undefined;
  const socket = openSockJs(`${socketUrl}/im/`);
  socket.on('open', () => {
    socket.send(JSON.stringify({ cmd: 'auth', args: { token } }));
    pingSocket(socket);
  });
  socket.on('close', () => stopPingSocket(socket));
  return socket;
}
