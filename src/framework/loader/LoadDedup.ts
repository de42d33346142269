import { ErrorHook } from '../core/ErrorHook';

/** `isLate`: there is no result because the line or the server failed, so that it may come another time. */
export type Loaded<T> = (result: T | null, isLate?: boolean) => void;

/** Lets everybody who asks for the same thing at the same time share one load. */
export class LoadDedup<T> {
  private readonly results = new Map<string, T>();
  private readonly waiting = new Map<string, Loaded<T>[]>();

  /** True when the caller must load it now and then call `end`. A failed load may be tried again. */
  start(key: string, done: Loaded<T>): boolean {
    const result = this.results.get(key);
    if (result !== undefined) {
      done(result);
      return false;
    }
    const waiting = this.waiting.get(key);
    if (waiting) {
      waiting.push(done);
      return false;
    }
    this.waiting.set(key, [done]);
    return true;
  }

  end(key: string, result: T | null, isLate = false): void {
    const waiting = this.waiting.get(key) ?? [];
    this.waiting.delete(key);
    if (result !== null) this.results.set(key, result);
    for (const done of waiting) {
      try {
        done(result, isLate);
      } catch (error) {
        ErrorHook.report(error, `loading ${key}`);
      }
    }
  }

  get(key: string): T | null {
    return this.results.get(key) ?? null;
  }

  /** The next request loads anew. */
  forget(key: string): void {
    this.results.delete(key);
  }

  isLoading(key: string): boolean {
    return this.waiting.has(key);
  }

  all(): IterableIterator<[string, T]> {
    return this.results.entries();
  }
}
