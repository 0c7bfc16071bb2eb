/** What the chat service tells over the socket: that something has changed, not what. */
export type ChatFrame = {
  /** The event's name. */
  cmd?: string;
  data?: {
    /** Who is typing. */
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

/** Names come with additions: "incoming_message_bid" is an incoming message, and about a price offer. */
export const isAbout = ({ cmd }: ChatFrame, ...names: string[]) =>
  typeof cmd === 'string' && names.some((name) => cmd.includes(name));

export const isAuthorized = ({ cmd }: ChatFrame) => cmd === 'authorized';
