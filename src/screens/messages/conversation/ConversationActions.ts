import { createContext } from 'react';
import type { ChatMessage } from '@/api/rest/chat';

/** Changes when something is added below the messages, which moves them up. */
export const ContentBelowContext = createContext('');

/** What a message can do in its conversation. The functions are stable. */
export type ConversationActions = {
  /** Shows why something could not be sent. */
  showFailure: (error: unknown) => void;
  /** Scrolls to the newest message. */
  goToEnd: () => void;
  /** Loads new messages without moving the visible ones. */
  catchUp: () => Promise<unknown>;
  /** The cached messages, which may be newer than those of the last render. */
  readCached: () => ChatMessage[];
};

export const ConversationActionsContext = createContext<ConversationActions>({
  showFailure: () => {},
  goToEnd: () => {},
  catchUp: async () => {},
  readCached: () => [],
});
