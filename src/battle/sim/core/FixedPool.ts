import { Pool, type PooledClass } from '#framework/core/Pool';

/** A pool that belongs to somebody: each object is initialised with the owner first. */
export class FixedPool<Owner> extends Pool {
  constructor(private data: Owner) {
    super();
  }

  override get<T>(cls: PooledClass<T>, ...args: unknown[]): T {
    return super.get(cls, this.data, ...args);
  }

  update(owner: Owner): void {
    this.data = owner;
  }
}
