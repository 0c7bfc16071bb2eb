/** An event from the chat service. It tells that something has changed, not what. */
export type ChatFrame = {
  /** The event's name. */
  cmd?: string;
  data?: {
    /** The contact who is typing. */
    contact_user_id?: string;
  } | null;
};

export const parseFrame = (text: string): ChatFrame => {
  try {
    const frame = JSON.parse(text);
    return typeof frame === 'object' && frame !== null ? frame : {};
  } catch {
    return {};
  }
};

/** Event names may be combined: "incoming_message_bid" is both an incoming message and a price offer. */
export const isEvent = ({ cmd }: ChatFrame, ...names: string[]) =>
  typeof cmd === 'string' && names.some((name) => cmd.includes(name));

export const isAuthorized = ({ cmd }: ChatFrame) => cmd === 'authorized';
