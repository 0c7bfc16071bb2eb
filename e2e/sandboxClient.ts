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

/** How long no request may come before the app counts as quiet. */
const QUIET_MS = 500;

/** The sandbox's control interface, as journeys use it. */
export function sandboxClient(url: string) {
  const call = async (method: string, path: string, body?: unknown) => {
    const response = await fetch(`${url}/_control${path}`, {
      method,
      // some faults close idle connections, maybe just as the next call is sent over one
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
    /** Multiplies every price by `factor`, and takes packages off sale by their aliases. */
    sell: (sale: { factor?: number; offSale?: string[] }) => call('POST', '/prices', sale),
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
    /** The chat's open sockets, and what the app has said over them. */
    sockets: (): Promise<{
      open: { login: string | null }[];
      received: { login?: string; text: string }[];
    }> => call('GET', '/sockets'),
    closeSockets: (login: string, code?: number) => call('POST', '/sockets/close', { login, code }),
    /** Until the app has stopped asking, to prove what does not happen. */
    quiet: async () => {
      for (let last = -1, now = (await log()).length; now !== last; now = (await log()).length) {
        last = now;
        await wait(QUIET_MS);
      }
    },
  };
}

export type Sandbox = ReturnType<typeof sandboxClient>;
