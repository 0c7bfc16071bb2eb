import type { Socket } from 'node:net';

/** The next `times` matching requests wait, fail, or get no answer. */
export type Fault = {
  operation?: string;
  path?: string;
  /** Of that path only these requests, as "POST": REST services also tell there how things stand. */
  method?: string;
  times?: number;
  status?: number;
  body?: unknown;
  errors?: unknown[];
  /** The service acts before `status` or `errors` is answered. */
  acts?: boolean;
  delayMs?: number;
  /** The connection breaks before the service acts. */
  drop?: boolean;
  /** The service acts, and the connection breaks before its answer. */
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
  /** Browsers quietly repeat a request when a connection that served them before breaks; a new one they don't. */
  needNewConnections: () => pending.some(({ drop, lose, hang }) => drop || lose || hang),
  /** A fault names an operation, or a part of the path. */
  take(operation: string | undefined, path: string, method?: string): Fault | undefined {
    const fits = (fault: Fault) =>
      fault.operation
        ? fault.operation === operation
        : !!fault.path && path.includes(fault.path) && (!fault.method || fault.method === method);
    const found = pending.find(fits);
    if (!found) return undefined;
    found.left -= 1;
    if (found.left <= 0) pending = pending.filter((fault) => fault !== found);
    return found;
  },
};
