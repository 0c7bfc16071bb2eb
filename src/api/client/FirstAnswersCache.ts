import { type Cache, type DocumentNode, InMemoryCache } from '@apollo/client';
import { getOperationName } from '@apollo/client/utilities';
import { equal } from '@wry/equality';

/**
 * To take an answer apart into the things it is about, and to put it together again, takes as long as drawing it. What
 * the first screen is drawn from is therefore handed on as it came, and taken in when there is time. Whatever else is
 * written or read takes it in first, so that nobody finds anything missing.
 */
export class FirstAnswersCache extends InMemoryCache {
  private readonly first = new Set<string | null>();
  private answers: Cache.WriteOptions[] = [];
  private readonly watching = new Set<Cache.WatchOptions>();

  /** Hands on the answers to this query until `writeDeferred`. */
  deferWritesOf(query: DocumentNode) {
    this.first.add(getOperationName(query));
  }

  /** From now on every answer is taken in at once. */
  writeDeferred() {
    const { answers } = this;
    this.first.clear();
    this.watching.clear();
    this.answers = [];
    if (answers.length) this.batch({ update: () => answers.map((answer) => super.write(answer)) });
  }

  write(options: Cache.WriteOptions) {
    if (this.first.has(getOperationName(options.query))) {
      this.answers.push(options);
      return undefined;
    }
    this.writeDeferred();
    return super.write(options);
  }

  diff<Data, Variables extends object = object>(options: Cache.DiffOptions<Data, Variables>) {
    const answer = this.answerTo(options);
    if (answer) return answer;
    // nothing else has been taken in by now, so there is nothing to search
    if (this.first.has(getOperationName(options.query))) return { result: {} as Data, complete: false };
    if (this.answers.length) this.writeDeferred();
    return super.diff(options);
  }

  private answerTo({ query, variables }: Cache.DiffOptions) {
    const answer = this.answers.findLast((one) => one.query === query && equal(one.variables, variables));
    return answer && { result: answer.result, complete: true };
  }

  watch<Data, Variables>(watch: Cache.WatchOptions<Data, Variables>) {
    if (this.first.size) this.watching.add(watch);
    const stop = super.watch(watch);
    return () => {
      this.watching.delete(watch);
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

  /** Who has looked in vain before an answer came would otherwise ask for it again. */
  protected broadcastWatches(...options: Parameters<InMemoryCache['broadcastWatches']>) {
    if (!this.answers.length) {
      super.broadcastWatches(...options);
      return;
    }
    for (const watch of this.watching) {
      const { lastDiff } = watch;
      const answer = this.answerTo(watch);
      if (!answer || answer.result === lastDiff?.result) continue;
      watch.lastDiff = answer;
      watch.callback(answer, lastDiff);
    }
  }
}
