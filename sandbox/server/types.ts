import type { ServerResponse } from 'node:http';
import type { Store } from '../store/store.ts';
import type { TextSocket } from './webSocket.ts';

export type SandboxRequest = {
  method: string;
  /** The path below the service's own prefix, beginning with "/". */
  path: string;
  query: URLSearchParams;
  /** Names in lower case. */
  headers: Record<string, string>;
  /** JSON bodies parsed, forms as an object of fields, other texts as they came. */
  body: unknown;
  files: File[];
  /** Where a browser or phone reached this process, for addresses inside answers. */
  origin: string;
};

export type Reply = {
  status?: number;
  headers?: Record<string, string>;
  json?: unknown;
  body?: string | Buffer;
  type?: string;
  /** Keeps the connection open; the service writes on. */
  stream?: (response: ServerResponse) => void;
};

export type Service = {
  name: string;
  handle(request: SandboxRequest, store: Store): Reply | undefined | Promise<Reply | undefined>;
  /** What serves a socket at this path; undefined where there is none. */
  socketAt?(path: string): ((socket: TextSocket, store: Store) => void) | undefined;
};
