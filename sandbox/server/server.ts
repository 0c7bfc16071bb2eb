/*
 * Accepts HTTP requests and WebSocket upgrades and passes them to the service that the first path
 * segment names. Preflights are answered at once and control requests go straight to the control
 * service. Other requests are logged and may meet a fault, which can delay, replace or break the
 * answer. Open connections are kept in a shared set, so that unused ones can be broken when a
 * fault needs the client to connect anew.
 */
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import type { Duplex } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import { addBadRows } from '../control/addBadRows.ts';
import { control } from '../control/control.ts';
import { type Fault, faults } from '../control/faults.ts';
import { requestLog } from '../control/log.ts';
import { services } from '../services/services.ts';
import type { Store } from '../store/store.ts';
import { parseBody, readRaw } from './body.ts';
import type { Reply, SandboxRequest } from './types.ts';
import { acceptWebSocket } from './webSocket.ts';

/**
 * The request's own origin is returned because browsers refuse "*" when a request carries
 * credentials. While a fault needs new connections, each response also tells the client not to
 * reuse this one.
 */
const commonHeaders = (request: IncomingMessage) => ({
  'access-control-allow-origin': request.headers.origin ?? '*',
  'access-control-allow-credentials': 'true',
  'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE, OPTIONS',
  'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '*',
  'access-control-max-age': '600',
  vary: 'origin',
  ...(faults.needNewConnections() && { connection: 'close' }),
});

/**
 * Errors win over a status. A fault with neither, such as a mere delay, gives undefined, and the
 * service's own reply is used.
 */
const faultReply = (fault: Fault): Reply | undefined => {
  if (fault.errors) return { json: { data: null, errors: fault.errors } };
  if (fault.status)
    return typeof fault.body === 'string'
      ? { status: fault.status, body: fault.body }
      : { status: fault.status, json: fault.body ?? {} };
  return undefined;
};

const notFound: Reply = { status: 404, json: { error_message: 'Not found' } };

/**
 * GraphQL reports failures with status 200, so the errors in the JSON have to be checked as well.
 */
const isSuccess = ({ status = 200, json }: Reply) =>
  status < 400 && !(json as { errors?: unknown } | undefined)?.errors;

/**
 * A null in json is still sent as JSON; only undefined falls back to the body. The reply's own
 * headers come last and so replace the common ones.
 */
function send(request: IncomingMessage, response: ServerResponse, reply: Reply) {
  const type =
    reply.type ??
    (reply.json !== undefined ? 'application/json; charset=utf-8' : 'text/plain; charset=utf-8');
  response.writeHead(reply.status ?? 200, {
    ...commonHeaders(request),
    'content-type': type,
    ...reply.headers,
  });
  // A stream writes and ends the response itself, so it must not be ended here.
  if (reply.stream) reply.stream(response);
  else response.end(reply.json !== undefined ? JSON.stringify(reply.json) : reply.body);
}

/**
 * Holds the connections that are open now; each removes itself when it closes.
 */
const connections = new Set<Socket>();

function trackConnection(connection: Socket) {
  connections.add(connection);
  connection.once('close', () => connections.delete(connection));
}

/** Browsers open connections in advance. Until their first request Node doesn't count these as idle. */
function closeUnusedConnections(server: Server) {
  // This closes the connections that have served a request and are idle. The loop below then
  // breaks those that have not received a byte yet.
  server.closeIdleConnections();
  for (const connection of connections) if (!connection.bytesRead) connection.destroy();
}

type Incoming = { prefix: string; address: string; request: SandboxRequest };

/** Reads a request. Its first path segment, the prefix, names the service. */
async function readRequest(message: IncomingMessage): Promise<Incoming> {
  const url = new URL(message.url ?? '/', `http://${message.headers.host}`);
  // The path begins with a slash, so the first part is empty and is skipped: "/gateway/graphql/"
  // gives the prefix "gateway" and the path "/graphql/".
  const [, prefix = '', ...rest] = url.pathname.split('/');
  const { body, files } = await parseBody(await readRaw(message), message.headers['content-type'] ?? '');
  // Node gives some repeated headers as a list; String joins it with commas, so that each header
  // is one text.
  const headers = Object.entries(message.headers).map(([name, value]) => [name, String(value)]);
  const request = {
    method: message.method ?? 'GET',
    path: `/${rest.join('/')}`,
    query: url.searchParams,
    headers: Object.fromEntries(headers),
    body,
    files,
    origin: url.origin,
  };
  return { prefix, address: url.pathname + url.search, request };
}

/** Logs the request, applies the next fault for it, and lets its service handle it. Without a reply the client waits. */
async function handle({ prefix, address, request }: Incoming, connection: Socket, store: Store) {
  const { method, headers, body } = request;
  const { operationName, variables } = (body ?? {}) as { operationName?: string; variables?: unknown };
  // The entry is added before any fault applies, so requests that are never answered are in the
  // log too. Its isDone and status are filled in below, as far as the request gets.
  const entry = requestLog.add({
    service: prefix,
    method,
    path: address,
    operation: operationName,
    variables,
    headers,
    body,
  });

  const fault = faults.take(operationName, address, method);
  // The delay comes first, so it can be combined with each of the other faults.
  if (fault?.delayMs) await wait(fault.delayMs);
  // The service isn't called, and the connection stays open in the care of the faults.
  if (fault?.hang) {
    faults.hold(connection);
    return undefined;
  }
  const failure = fault && faultReply(fault);
  // With { status: 504 } the service is skipped. With acts: true as well, it does its work, but
  // the client still gets the 504.
  const isHandled = !fault?.drop && (!failure || fault.acts);
  const handled = isHandled ? await services[prefix]?.handle(request, store) : undefined;
  entry.isDone = !!handled && isSuccess(handled);
  // Both break the connection without an answer. After "drop" the service hasn't acted; after
  // "lose" it has, which is why this comes after the call above.
  if (fault?.drop || fault?.lose) {
    connection.destroy();
    return undefined;
  }
  // The fault's reply hides the service's. An unknown prefix has no service and ends as 404, like
  // an unknown path.
  const reply = failure ?? handled ?? notFound;
  entry.status = reply.status ?? 200;
  return fault?.badRows ? { ...reply, json: addBadRows(reply.json) } : reply;
}

async function answer(server: Server, message: IncomingMessage, response: ServerResponse, store: Store) {
  // Preflights end here, so they neither fill the log nor use up a fault that is meant for the
  // real request.
  if (message.method === 'OPTIONS') {
    response.writeHead(204, commonHeaders(message)).end();
    return;
  }

  const incoming = await readRequest(message);
  // Control requests bypass the log and the faults, so a fault can still be cleared while it is
  // active.
  if (incoming.prefix === control.name) {
    const reply = await control.handle(incoming.request, store);
    // not after a GET: journeys send many of these while the app uses its connections
    if (message.method === 'POST' && faults.needNewConnections()) closeUnusedConnections(server);
    send(message, response, reply ?? { status: 404, json: {} });
    return;
  }

  const reply = await handle(incoming, message.socket, store);
  // Without a reply the connection was broken or is being held, and nothing may be written to it.
  if (reply) send(message, response, reply);
}

/** Opens a WebSocket if the service has one at this path. */
function connect(request: IncomingMessage, connection: Duplex, store: Store) {
  const [, prefix = '', ...rest] = (request.url ?? '/').split('/');
  const serve = services[prefix]?.socketAt?.(`/${rest.join('/')}`);
  if (serve) serve(acceptWebSocket(request, connection), store);
  else connection.end('HTTP/1.1 404 Not Found\r\n\r\n');
}

export function startServer(store: Store, port: number) {
  // A failure while answering one request is logged and ends that response only. The headers may
  // be out already, and writing them a second time would throw.
  const server = createServer((request, response) => {
    answer(server, request, response, store).catch((error: unknown) => {
      console.error(`${request.method} ${request.url}:`, error);
      if (!response.headersSent) response.writeHead(500, commonHeaders(request));
      response.end();
    });
  });
  // never closes idle connections: a request that is sent at that moment would fail
  server.keepAliveTimeout = 0;
  server.on('connection', trackConnection);
  server.on('upgrade', (request, connection) => connect(request, connection, store));
  // Resolves once the server listens, and rejects if it can't start, for example because the port
  // is taken.
  return new Promise<typeof server>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, () => resolve(server));
  });
}
