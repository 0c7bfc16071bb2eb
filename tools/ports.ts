/*
 * Holds the two port numbers, which the environment can override, and tests a port by briefly
 * listening on it.
 */
import { createServer } from 'node:net';

export const appPort = Number(process.env.PORT ?? 8080);
export const sandboxPort = Number(process.env.SANDBOX_PORT ?? 4100);

export const isFree = (port: number) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    // Resolves after the probe has closed, so the caller can take the port at once.
    probe.listen(port, () => probe.close(() => resolve(true)));
  });

/** Ends the program when the port is taken. */
export async function requirePort(port: number, setting: 'PORT' | 'SANDBOX_PORT') {
  if (await isFree(port)) return;
  console.error(`Port ${port} is taken: set ${setting} to a free one.`);
  process.exit(1);
}
