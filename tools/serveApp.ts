import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import { extname, join, normalize } from 'node:path';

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

/** Serves the built web app, and tells the page where its sandbox is. */
export function serveApp(folder: string, port: number, sandboxUrl: string): Promise<Server> {
  const settings = `<script>window.tavloSettings = ${JSON.stringify({ SANDBOX_URL: sandboxUrl })}</script>`;
  const page = readFileSync(join(folder, 'index.html'), 'utf8').replace('<head>', `<head>${settings}`);

  const server = createServer((request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://app').pathname));
    const file = join(folder, path);
    if (path === '/' || path === '/index.html' || !existsSync(file) || !statSync(file).isFile()) {
      response.writeHead(200, { 'content-type': types['.html'], 'cache-control': 'no-store' }).end(page);
      return;
    }
    // built files carry a hash of their content in their names
    const headers = {
      'content-type': types[extname(file)] ?? 'application/octet-stream',
      'cache-control': 'max-age=31536000',
    };
    response.writeHead(200, headers);
    createReadStream(file).pipe(response);
  });

  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, () => resolve(server));
  });
}
