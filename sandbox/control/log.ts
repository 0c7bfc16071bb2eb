type LogEntry = {
  n: number;
  service: string;
  method: string;
  path: string;
  operation?: string;
  variables?: unknown;
  headers: Record<string, string>;
  body: unknown;
  status: number | null;
  /** The service has handled the request without an error, even if a fault has replaced its response. */
  isDone: boolean;
};

const limit = 20_000;
let entries: LogEntry[] = [];
let count = 0;

export const requestLog = {
  add(entry: Omit<LogEntry, 'n' | 'status' | 'isDone'>): LogEntry {
    count += 1;
    const added: LogEntry = { n: count, ...entry, status: null, isDone: false };
    entries.push(added);
    if (entries.length > limit) entries.shift();
    return added;
  },
  all: () => entries,
  clear() {
    entries = [];
  },
};
