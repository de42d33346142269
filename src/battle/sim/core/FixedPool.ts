import { Pool, type PooledClass } from '#framework/core/Pool';

/** A pool with an owner, which is the first argument of the `init` of each object. */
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
