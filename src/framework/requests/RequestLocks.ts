import type { Id } from './Commands';
import { RequestLock } from './RequestLock';

/** One lock for each thing. A second tap on the same one is ignored, a tap on another one isn't. */
export class RequestLocks {
  private readonly locks = new Map<string, RequestLock>();

  of(...key: readonly (Id | null)[]): RequestLock {
    const name = key.join('/');
    const lock = this.locks.get(name) ?? new RequestLock();
    this.locks.set(name, lock);
    return lock;
  }
}
