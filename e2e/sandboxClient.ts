import type { Sandbox } from './journey.ts';

/** The sandbox's control interface, as journeys use it. */
export function sandboxClient(url: string): Sandbox & { reset(): Promise<void> } {
  const call = async (method: string, path: string, body?: unknown) => {
    const response = await fetch(`${url}/_control${path}`, {
      method,
      headers: { 'content-type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${method} ${path}: ${response.status} ${await response.text()}`);
    return response.json();
  };

  return {
    url,
    reset: () => call('POST', '/reset'),
    log: async (operation) => {
      const entries = await call('GET', '/log');
      return operation
        ? entries.filter((entry: { operation?: string }) => entry.operation === operation)
        : entries;
    },
    clearLog: () => call('DELETE', '/log'),
    fault: (fault) => call('POST', '/faults', fault),
    clearFaults: () => call('DELETE', '/faults'),
    state: (change) => call('PATCH', '/state', change),
    revoke: (login) => call('POST', '/revoke', { login }),
  };
}
