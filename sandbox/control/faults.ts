/** The next `times` matching requests wait, fail, or get no answer. */
export type Fault = {
  operation?: string;
  path?: string;
  times?: number;
  status?: number;
  body?: unknown;
  errors?: unknown[];
  delayMs?: number;
  drop?: boolean;
};

let pending: (Fault & { left: number })[] = [];

export const faults = {
  add(fault: Fault) {
    pending.push({ ...fault, left: fault.times ?? 1 });
  },
  clear() {
    pending = [];
  },
  /** A fault names an operation, or a part of the path. */
  take(operation: string | undefined, path: string): Fault | undefined {
    const fits = (fault: Fault) =>
      fault.operation ? fault.operation === operation : !!fault.path && path.includes(fault.path);
    const found = pending.find(fits);
    if (!found) return undefined;
    found.left -= 1;
    if (found.left <= 0) pending = pending.filter((fault) => fault !== found);
    return found;
  },
};
