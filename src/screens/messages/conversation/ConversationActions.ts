import { createContext } from 'react';

/** What a message can do to the conversation around it; always the same functions. */
export type ConversationActions = {
  showError: (text: string) => void;
  /** Brings the reader to the newest message. */
  goToEnd: () => void;
};

export const ConversationActionsContext = createContext<ConversationActions>({
  showError: () => {},
  goToEnd: () => {},
});
