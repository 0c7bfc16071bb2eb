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
 * The screen's socket, open while the screen is visible and there is a network. After each reconnect the screen has
 * to load what it has missed: see `useChatFrames`.
 */
export function useWebSocket(token: string, onText: (text: string) => void) {
  const isFocused = useIsFocused();
  const isInFront = useIsAppInFront();
  const isConnected = useIsConnected();
  const isOpen = !!token && isFocused && isInFront && isConnected;
  const handleText = useEffectEvent(onText);

  useEffect(() => {
    if (!isOpen) return;
    let current: SockJs | undefined;
    let timer: ReturnType<typeof setTimeout>;
    let stopListening = () => {};
    let refusals = 0;

    const connect = () => {
      current = connectWs(token);
      if (!current) return;
      const removeListeners = [
        current.on('message', (text) => {
          if (isAuthorized(parseFrame(text))) refusals = 0;
          handleText(text);
        }),
        current.on('close', (event) => {
          refusals += 1;
          // don't retry at once without limit if the service refuses the authentication
          if (isAbnormal(event) || refusals > 1) timer = setTimeout(connect, RECONNECT_DELAY);
          else connect();
        }),
      ];
      stopListening = () => {
        for (const remove of removeListeners) remove();
      };
    };
    connect();

    return () => {
      clearTimeout(timer);
      stopListening();
      current?.close();
    };
  }, [isOpen, token]);
}
