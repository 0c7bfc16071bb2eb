import { type ChatFrame, parseFrame } from './frames';
import { useWebSocket } from './useWebSocket';

/**
 * Calls `onFrame` for the chat service's events while the screen is focused. Events before "authorized" are lost, on
 * every connection, so callers must load what is new when that frame arrives.
 */
export const useChatFrames = (token: string, onFrame: (frame: ChatFrame) => void) =>
  useWebSocket(token, (text) => onFrame(parseFrame(text)));
