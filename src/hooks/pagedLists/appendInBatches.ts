import type { ApolloClient } from '@apollo/client';
import { broadcastWrites } from '@/api/client/broadcastWrites';
import type { CachedList, Rows } from './cachedList';

/** A whole page at once would make scrolling stutter. */
const BATCH = 10;

/** `limit`: how many rows were requested. */
export type Page<Data, Row> = { data: Data; rows: NonNullable<Rows<Row>>; limit: number };

const nextFrame = () => new Promise(requestAnimationFrame);

/** Adds a page to the list in batches. Each batch takes three frames: to write, read and render it. */
export async function appendInBatches<Data, Row>(
  client: ApolloClient<object>,
  list: CachedList<Data, Row>,
  { data, rows, limit }: Page<Data, Row>,
  isCurrent: () => boolean,
) {
  for (let start = 0; ; start += BATCH) {
    const isLast = start + BATCH >= rows.length;
    list.append(data, rows.slice(start, start + BATCH), isLast ? limit - start : BATCH);
    await nextFrame();
    // the cache builds the result when it is first read
    list.read();
    await nextFrame();
    if (list.isShown) broadcastWrites(client);
    if (isLast) return;
    await nextFrame();
    // the cache may have been emptied for the next user
    if (!isCurrent() || !list.count()) return;
  }
}
