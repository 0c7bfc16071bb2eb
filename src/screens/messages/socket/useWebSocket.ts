import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { abnormalClosureCodes } from '@/config/chat';
import { useIsAppInFront } from '@/platform/appState';
import { useIsConnected } from '@/platform/reachability';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { connectWs } from './connectWs';
import { isAuthorized, parseFrame } from './frames';
import type { SocketClose, SockJs } from './sockJs';

const RECONNECT_DELAY = 10_000;

const isAbnormal = ({ code }: SocketClose) => abnormalClosureCodes.some((abnormal) => abnormal === code);

/**
 * The screen's own socket, open while somebody can see the screen and there is a network. Whatever closed it, the next
 * one brings the screen up to date: see `useChatFrames`.
 */
export function useWebSocket(token: string, onText: (text: string) => void) {
  const isFocused = useIsFocused();
  const isInFront = useIsAppInFront();
  const isConnected = useIsConnected();
  const isWanted = !!token && isFocused && isInFront && isConnected;
  const hear = useEffectEvent(onText);

  useEffect(() => {
    if (!isWanted) return;
    let current: SockJs | undefined;
    let timer: ReturnType<typeof setTimeout>;
    let stopListening = () => {};
    let refusals = 0;

    const connect = () => {
      current = connectWs(token);
      if (!current) return;
      const offs = [
        current.on('message', (text) => {
          if (isAuthorized(parseFrame(text))) refusals = 0;
          hear(text);
        }),
        current.on('close', (event) => {
          refusals += 1;
          // a service that turns the sign-in down would be asked without an end
          if (isAbnormal(event) || refusals > 1) timer = setTimeout(connect, RECONNECT_DELAY);
          else connect();
        }),
      ];
      stopListening = () => {
        for (const off of offs) off();
      };
    };
    connect();

    return () => {
      clearTimeout(timer);
      stopListening();
      current?.close();
    };
  }, [isWanted, token]);
}
