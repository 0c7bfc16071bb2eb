type ErrorReport = {
  level?: string;
  message?: string;
  exception?: { type: string; value: string };
  tags: Record<string, unknown>;
  contexts: Record<string, unknown>;
  attachments: { filename: string; data: string }[];
};

type Item = { header: Record<string, unknown>; content: string };

/** An envelope begins with a header line. Each item has a header line of its own, followed by its content. */
function readItems(envelope: string): Item[] {
  const bytes = Buffer.from(envelope);
  const items: Item[] = [];
  const endOfLine = (from: number) => {
    const end = bytes.indexOf('\n', from);
    return end < 0 ? bytes.length : end;
  };

  let position = endOfLine(0) + 1;
  while (position < bytes.length) {
    const headerEnd = endOfLine(position);
    const line = bytes.toString('utf8', position, headerEnd);
    if (!line.trim()) break;
    const header: Record<string, unknown> = JSON.parse(line);
    const start = headerEnd + 1;
    // content without a length ends with its line
    const end = typeof header.length === 'number' ? start + header.length : endOfLine(start);
    items.push({ header, content: bytes.toString('utf8', start, end) });
    position = end + 1;
  }
  return items;
}

/** The error report in an envelope; undefined if it contains something else, such as a session. */
export function readReport(envelope: string): ErrorReport | undefined {
  const items = readItems(envelope);
  const event = items.find(({ header }) => header.type === 'event');
  if (!event) return undefined;

  const { level, message, exception, tags, contexts } = JSON.parse(event.content);
  const thrown = exception?.values?.at(-1);
  return {
    level,
    message: typeof message === 'object' ? message?.formatted : message,
    exception: thrown && { type: thrown.type, value: thrown.value },
    tags: tags ?? {},
    contexts: contexts ?? {},
    attachments: items
      .filter(({ header }) => header.type === 'attachment')
      .map(({ header, content }) => ({ filename: String(header.filename), data: content })),
  };
}
