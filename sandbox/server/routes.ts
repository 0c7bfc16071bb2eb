/*
 * Turns a table of routes into a service. The patterns are compiled once, and each request is then
 * tried against them in the table's order, so a specific route has to stand before a wider one
 * that also matches.
 */
import type { Store } from '../store/store.ts';
import type { Reply, SandboxRequest, Service } from './types.ts';

type Context = { request: SandboxRequest; store: Store; params: Record<string, string> };
type Handler = (context: Context) => Reply | Promise<Reply>;

/** Builds a service from a table of routes: `'GET /ads/:id': ({ params }) => …`. The first matching route answers. */
export function restService(name: string, table: Record<string, Handler>): Service {
  const rows = Object.entries(table).map(([key, handler]) => {
    const [method, pattern] = key.split(' ') as [string, string];
    const names: string[] = [];
    // Special characters are escaped before the parameters are replaced, or the groups added for
    // them would be escaped too. "/ads/:id" becomes "^/ads/([^/]+)/?$", which accepts a closing
    // slash. A star at the end matches the rest of the path.
    const source = pattern
      .replace(/[.+?^${}()|[\]\\]/g, '\\$&')
      .replace(/:(\w+)/g, (_, param: string) => {
        names.push(param);
        return '([^/]+)';
      })
      .replace(/\*$/, '.*');
    return { method, names, expression: new RegExp(`^${source}/?$`), handler };
  });

  return {
    name,
    handle(request, store) {
      for (const { method, names, expression, handler } of rows) {
        const match = method === request.method && expression.exec(request.path);
        if (!match) continue;
        // Group 0 is the whole match, so the first name belongs to group 1. Values are decoded
        // after matching: "/ads/a%2Fb" gives the id "a/b", although a parameter can't span two
        // segments.
        const params = Object.fromEntries(
          names.map((param, i) => [param, decodeURIComponent(match[i + 1] ?? '')]),
        );
        return handler({ request, store, params });
      }
      // No reply means that no route matched; the server then answers 404.
      return undefined;
    },
  };
}
