import { ErrorHook } from '../core/ErrorHook';

/** `isLate`: the line or the server has failed, so that another attempt may succeed. */
export type Loaded<T> = (result: T | null, isLate?: boolean) => void;

/** Lets several requests for the same thing share one load. */
export class LoadDedup<T> {
  private readonly results = new Map<string, T>();
  private readonly waiting = new Map<string, Loaded<T>[]>();

  /** True when the caller has to load it and then call `end`. After a failure, the next request loads again. */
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

  /** Forgets the result, so that the next request loads again. */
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
