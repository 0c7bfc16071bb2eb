/*
 * Starts the sandbox with a new store on `SANDBOX_PORT`, or on 4100 without it, and exits with
 * code 1 if the server can't start.
 */
import type { AddressInfo } from 'node:net';
import { startServer } from './server/server.ts';
import { createStore } from './store/store.ts';

const port = Number(process.env.SANDBOX_PORT ?? 4100);

// The printed port is read back from the server, because port 0 makes the system choose one.
startServer(createStore(), port).then(
  (server) => console.log(`Sandbox: http://localhost:${(server.address() as AddressInfo).port}`),
  (error: NodeJS.ErrnoException) => {
    const taken = error.code === 'EADDRINUSE';
    console.error(taken ? `Port ${port} is taken: set SANDBOX_PORT to a free one.` : error.message);
    process.exit(1);
  },
);
