import { setTimeout as wait } from 'node:timers/promises';

export type LogEntry = {
  n: number;
  service: string;
  method: string;
  path: string;
  operation?: string;
  // biome-ignore lint/suspicious/noExplicitAny: journeys read whatever the app sent
  variables?: any;
  headers: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: journeys read whatever the app sent
  body: any;
  status: number | null;
  isDone: boolean;
};

export type SignIn = { token: string; secureCookie: string; user: { id: string } };

/** After this time without a request the app counts as idle. */
const QUIET_MS = 500;

/** Controls the sandbox. */
export function sandboxClient(url: string) {
  const call = async (method: string, path: string, body?: unknown) => {
    const response = await fetch(`${url}/_control${path}`, {
      method,
      // a new connection for each call, since some faults close idle ones
      headers: { 'content-type': 'application/json', connection: 'close' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${method} ${path}: ${response.status} ${await response.text()}`);
    return response.json();
  };
  const log = async (operation?: string): Promise<LogEntry[]> => {
    const entries: LogEntry[] = await call('GET', '/log');
    return operation ? entries.filter((entry) => entry.operation === operation) : entries;
  };

  return {
    url,
    log,
    reset: () => call('POST', '/reset'),
    clearLog: () => call('DELETE', '/log'),
    fault: (fault: Record<string, unknown>) => call('POST', '/faults', fault),
    clearFaults: () => call('DELETE', '/faults'),
    state: (change: Record<string, unknown>) => call('PATCH', '/state', change),
    /** Multiplies all prices by `factor`, and stops the sale of the packages with the aliases in `offSale`. */
    setPrices: (sale: { factor?: number; offSale?: string[] }) => call('POST', '/prices', sale),
    signIn: async (login: string, password: string): Promise<SignIn> => {
      const response = await fetch(`${url}/account/api/sign-in`, {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify({ login, password }),
      });
      if (!response.ok) throw new Error(`${login} can't sign in: ${response.status}`);
      return response.json();
    },
    revoke: (login: string) => call('POST', '/revoke', { login }),
    /** The chat's open sockets, and the messages that the app has sent over them. */
    sockets: (): Promise<{
      open: { login: string | null }[];
      received: { login?: string; text: string }[];
    }> => call('GET', '/sockets'),
    closeSockets: (login: string, code?: number) => call('POST', '/sockets/close', { login, code }),
    /** Waits until the app sends no more requests. Call it before checking that something has not happened. */
    quiet: async () => {
      for (let last = -1, now = (await log()).length; now !== last; now = (await log()).length) {
        last = now;
        await wait(QUIET_MS);
      }
    },
  };
}

export type Sandbox = ReturnType<typeof sandboxClient>;
