import { type ChatFrame, parseFrame } from './frames';
import { useWebSocket } from './useWebSocket';

/**
 * Hears what the chat service tells while the screen is in front. Nobody was told what came before the frame
 * "authorized", neither at the first nor at a later connection: whoever hears it asks for what is new.
 */
export const useChatFrames = (token: string, onFrame: (frame: ChatFrame) => void) =>
  useWebSocket(token, (text) => onFrame(parseFrame(text)));
