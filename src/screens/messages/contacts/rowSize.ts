export const CHAT_USER_MESSAGE_HEIGHT = 64;
/** Below each row. */
export const CHAT_USER_MESSAGE_MARGIN = 10;
