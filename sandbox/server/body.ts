/*
 * Collects a request's bytes and turns them into the body and files that a service receives. The
 * content type chooses the parser: multipart, URL-encoded form, or JSON with plain text as the
 * fallback.
 */
import type { IncomingMessage } from 'node:http';

export async function readRaw(request: IncomingMessage) {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks);
}

/**
 * A repeated name becomes a list: a=1&a=2&a=3 goes from "1" to ["1", "2"] to ["1", "2", "3"]. A
 * name given once stays a single value.
 */
const collect = (entries: Iterable<[string, unknown]>) => {
  const fields: Record<string, unknown> = {};
  for (const [name, value] of entries) {
    const known = fields[name];
    if (known === undefined) fields[name] = value;
    else fields[name] = Array.isArray(known) ? [...known, value] : [known, value];
  }
  return fields;
};

export async function parseBody(raw: Buffer, type: string): Promise<{ body: unknown; files: File[] }> {
  if (raw.length === 0) return { body: undefined, files: [] };
  if (type.startsWith('multipart/form-data')) {
    // Response does the multipart parsing. It needs the full content type, because the boundary
    // between the parts is written there.
    const form = await new Response(Uint8Array.from(raw), { headers: { 'content-type': type } }).formData();
    const entries = [...form.entries()];
    const files = entries
      .map(([, value]) => value)
      .filter((value): value is File => typeof value !== 'string');
    // In the body a file is represented by its name; its content is only in the files list.
    return { body: collect(entries.map(([k, v]) => [k, typeof v === 'string' ? v : v.name])), files };
  }
  const text = raw.toString('utf8');
  if (type.startsWith('application/x-www-form-urlencoded'))
    return { body: collect(new URLSearchParams(text)), files: [] };
  try {
    return { body: JSON.parse(text), files: [] };
  } catch {
    return { body: text, files: [] };
  }
}
