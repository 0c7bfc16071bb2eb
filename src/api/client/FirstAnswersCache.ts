import { type Cache, type DocumentNode, InMemoryCache } from '@apollo/client';
import { getOperationName } from '@apollo/client/utilities';
import { equal } from '@wry/equality';

/**
 * Normalising an answer and reading it back takes as long as rendering it. The first screen therefore gets its answers
 * unchanged, and they are written to the cache when there is time. Any other write or read writes them first, so that
 * their data is never missing.
 *
 * Relies on how the library calls its cache: check this class when the GraphQL client is updated.
 */
export class FirstAnswersCache extends InMemoryCache {
  private readonly deferredQueries = new Set<string | null>();
  private deferredWrites: Cache.WriteOptions[] = [];
  private readonly activeWatches = new Set<Cache.WatchOptions>();

  /** Answers to this query aren't normalised until `writeDeferred`. */
  deferWritesOf(query: DocumentNode) {
    this.deferredQueries.add(getOperationName(query));
  }

  /** Writes the deferred answers. All later ones are written at once. */
  writeDeferred() {
    const { deferredWrites } = this;
    this.deferredQueries.clear();
    this.activeWatches.clear();
    this.deferredWrites = [];
    if (deferredWrites.length)
      this.batch({ update: () => deferredWrites.map((write) => super.write(write)) });
  }

  write(options: Cache.WriteOptions) {
    if (this.deferredQueries.has(getOperationName(options.query))) {
      this.deferredWrites.push(options);
      return undefined;
    }
    this.writeDeferred();
    return super.write(options);
  }

  diff<Data, Variables extends object = object>(options: Cache.DiffOptions<Data, Variables>) {
    const answer = this.answerTo(options);
    if (answer) return answer;
    // nothing else is in the cache yet, so there is nothing to read
    if (this.deferredQueries.has(getOperationName(options.query)))
      return { result: {} as Data, complete: false };
    if (this.deferredWrites.length) this.writeDeferred();
    return super.diff(options);
  }

  private answerTo({ query, variables }: Cache.DiffOptions) {
    const answer = this.deferredWrites.findLast(
      (write) => write.query === query && equal(write.variables, variables),
    );
    return answer && { result: answer.result, complete: true };
  }

  watch<Data, Variables>(watch: Cache.WatchOptions<Data, Variables>) {
    if (this.deferredQueries.size) this.activeWatches.add(watch);
    const stop = super.watch(watch);
    return () => {
      this.activeWatches.delete(watch);
      stop();
    };
  }

  read<Data>(options: Cache.ReadOptions) {
    this.writeDeferred();
    return super.read<Data>(options);
  }

  modify<Entity extends object>(options: Cache.ModifyOptions<Entity>) {
    this.writeDeferred();
    return super.modify(options);
  }

  evict(options: Cache.EvictOptions) {
    this.writeDeferred();
    return super.evict(options);
  }

  reset(options?: Cache.ResetOptions) {
    this.writeDeferred();
    return super.reset(options);
  }

  recordOptimisticTransaction(update: (cache: InMemoryCache) => void, id: string) {
    this.writeDeferred();
    super.recordOptimisticTransaction(update as never, id);
  }

  /** Components that were rendered before an answer came get it here. Otherwise they would request it again. */
  protected broadcastWatches(...options: Parameters<InMemoryCache['broadcastWatches']>) {
    if (!this.deferredWrites.length) {
      super.broadcastWatches(...options);
      return;
    }
    for (const watch of this.activeWatches) {
      const { lastDiff } = watch;
      const answer = this.answerTo(watch);
      if (!answer || answer.result === lastDiff?.result) continue;
      watch.lastDiff = answer;
      watch.callback(answer, lastDiff);
    }
  }
}
