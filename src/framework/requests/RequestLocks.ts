import type { Id } from './Commands';
import { RequestLock } from './RequestLock';

/** One lock for each thing that is asked for: a second tap on it waits, a tap on its neighbour doesn't. */
export class RequestLocks {
  private readonly locks = new Map<string, RequestLock>();

  of(...key: readonly (Id | null)[]): RequestLock {
    const name = key.join('/');
    const lock = this.locks.get(name) ?? new RequestLock();
    this.locks.set(name, lock);
    return lock;
  }
}
