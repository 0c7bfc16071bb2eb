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
  /** Parsed JSON, the fields of a form as an object, or any other text unchanged. */
  body: unknown;
  files: File[];
  /** The sandbox's address as the client knows it, for URLs in responses. */
  origin: string;
};

export type Reply = {
  status?: number;
  headers?: Record<string, string>;
  json?: unknown;
  body?: string | Buffer;
  type?: string;
  /** Writes the response and keeps the connection open for more. */
  stream?: (response: ServerResponse) => void;
};

export type Service = {
  name: string;
  handle(request: SandboxRequest, store: Store): Reply | undefined | Promise<Reply | undefined>;
  /** Returns the handler for WebSockets at this path, if there is one. */
  socketAt?(path: string): ((socket: TextSocket, store: Store) => void) | undefined;
};
