/*
 * Answers requests from a folder with a finished web build. A path that matches a file gets that
 * file, compressed once and then kept in memory; other paths get the start page, so that addresses
 * which exist just inside the app can be opened directly. The page is read once, when the server
 * is created, so a new build needs a new start.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.ttf': 'font/ttf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
};

const gzippedFiles = new Map<string, Buffer>();

const gzipFile = (file: string) => {
  const gzipped = gzippedFiles.get(file) ?? gzipSync(readFileSync(file));
  gzippedFiles.set(file, gzipped);
  return gzipped;
};

/** Serves a web build, gzipped as on a real server, and gives the page the sandbox's address. */
export function serveApp(folder: string, port: number, sandboxUrl: string): Promise<Server> {
  // Placed at the start of the head, so the global is set before the page's later scripts run.
  const settings = `<script>window.tavloSettings = ${JSON.stringify({ SANDBOX_URL: sandboxUrl })}</script>`;
  const page = readFileSync(join(folder, 'index.html'), 'utf8').replace('<head>', `<head>${settings}`);

  const server = createServer((request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://app').pathname));
    const file = join(folder, path);
    // The index file is caught here because the copy on disk lacks the settings. The check for
    // existence comes first, since statSync throws for a missing path.
    if (path === '/' || path === '/index.html' || !existsSync(file) || !statSync(file).isFile()) {
      const headers = {
        'content-type': types['.html'],
        'content-encoding': 'gzip',
        'cache-control': 'no-store',
      };
      response.writeHead(200, headers).end(gzipSync(page));
      return;
    }
    // can be cached for long: the names of built files contain a hash of their content
    const headers = {
      'content-type': types[extname(file)] ?? 'application/octet-stream',
      'content-encoding': 'gzip',
      'cache-control': 'max-age=31536000',
    };
    response.writeHead(200, headers).end(gzipFile(file));
  });

  return new Promise((resolve, reject) => {
    // A taken port arrives as this event, not as an exception from listen.
    server.once('error', reject);
    server.listen(port, () => resolve(server));
  });
}
