import type { Socket } from 'node:net';

/** The next `times` matching requests wait, fail, or get no answer. */
export type Fault = {
  operation?: string;
  path?: string;
  /** With `path`: only requests with this method, so that reading the same address still works. */
  method?: string;
  times?: number;
  status?: number;
  body?: unknown;
  errors?: unknown[];
  /** The service handles the request before `status` or `errors` is returned. */
  acts?: boolean;
  /** Each list of the answer ends with a row without any values. */
  badRows?: boolean;
  delayMs?: number;
  /** The connection breaks before the service handles the request. */
  drop?: boolean;
  /** The service handles the request, and the connection breaks before its response. */
  lose?: boolean;
  /** Nothing happens, and the connection stays open until the faults are cleared. */
  hang?: boolean;
};

let pending: (Fault & { left: number })[] = [];
let held: Socket[] = [];

export const faults = {
  add(fault: Fault) {
    pending.push({ ...fault, left: fault.times ?? 1 });
  },
  clear() {
    pending = [];
    for (const connection of held) connection.destroy();
    held = [];
  },
  hold(connection: Socket) {
    held.push(connection);
  },
  /** Browsers repeat a request by themselves when a reused connection breaks, but not when a new one does. */
  needNewConnections: () => pending.some(({ drop, lose, hang }) => drop || lose || hang),
  /** Returns the first fault for this request, and counts it down. A fault names an operation or a part of the path. */
  take(operation: string | undefined, path: string, method?: string): Fault | undefined {
    const matches = (fault: Fault) =>
      fault.operation
        ? fault.operation === operation
        : !!fault.path && path.includes(fault.path) && (!fault.method || fault.method === method);
    const found = pending.find(matches);
    if (!found) return undefined;
    found.left -= 1;
    if (found.left <= 0) pending = pending.filter((fault) => fault !== found);
    return found;
  },
};
