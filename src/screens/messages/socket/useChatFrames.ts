import { useEffect } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { type ChatFrame, parseFrame } from './frames';
import { useWebSocket } from './useWebSocket';

/**
 * Hears what the chat service tells while the screen is in front. Nobody was told what came before the frame
 * "authorized", neither at the first nor at a later connection: whoever hears it asks for what is new.
 */
export function useChatFrames(token: string, onFrame: (frame: ChatFrame) => void) {
  const socket = useWebSocket(token);
  const hear = useEffectEvent((text: string) => onFrame(parseFrame(text)));

  useEffect(() => socket?.on('message', (text) => hear(text)), [socket]);
}
