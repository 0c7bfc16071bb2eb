import { socketUrl } from '@/config/backends';
import { openSockJs, type SockJs } from './sockJs';

const KEEP_ALIVE = '__ping__';
const KEEP_ALIVE_INTERVAL = 5000;

// one for the whole app: the socket of a screen that is being left may still close after the next one has opened
let pinged: { socket: SockJs; timer: ReturnType<typeof setInterval> } | undefined;

export const stopPingSocket = (socket: SockJs) => {
  if (pinged?.socket !== socket) return;
  clearInterval(pinged.timer);
  pinged = undefined;
};

export const pingSocket = (socket: SockJs) => {
  if (pinged) stopPingSocket(pinged.socket);
  pinged = { socket, timer: setInterval(() => socket.send(KEEP_ALIVE), KEEP_ALIVE_INTERVAL) };
};

/** A socket that signs itself in. Nobody's token opens none. */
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
