import { createContext } from 'react';
import type { ChatMessage } from '@/api/rest/chat';

/** Changes with whatever stands below a message, and moves it. */
export const BelowContext = createContext('');

/** What a message can do to the conversation around it; always the same functions. */
export type ConversationActions = {
  /** Tells why something has not arrived. */
  showFailure: (error: unknown) => void;
  /** Brings the reader to the newest message. */
  goToEnd: () => void;
  /** Asks for what is new, and never moves the reader. */
  catchUp: () => Promise<unknown>;
  /** What is held now, also before the next drawing. */
  readHeld: () => ChatMessage[];
};

export const ConversationActionsContext = createContext<ConversationActions>({
  showFailure: () => {},
  goToEnd: () => {},
  catchUp: async () => {},
  readHeld: () => [],
});
