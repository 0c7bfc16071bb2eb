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
};

const limit = 20_000;
let entries: LogEntry[] = [];
let count = 0;

export const requestLog = {
  add(entry: Omit<LogEntry, 'n' | 'status'>): LogEntry {
    count += 1;
    const added: LogEntry = { n: count, ...entry, status: null };
    entries.push(added);
    if (entries.length > limit) entries.shift();
    return added;
  },
  all: () => entries,
  clear() {
    entries = [];
  },
};
