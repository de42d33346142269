import { hostConsole } from './hostConsole';

// biome-ignore lint/suspicious/noExplicitAny: any class can be pooled
export type PooledClass<T> = new (...args: any[]) => T;

interface Pooled {
  __InPool?: boolean;
  init?: (...args: unknown[]) => void;
  disposeObj?: () => void;
  node?: { removeSelf?: () => void } | null;
  removeSelf?: () => void;
  destroy?: () => void;
}

interface PoolMarks {
  __POOLSIGN: number;
  __referenceCount: number;
}

/** Keeps idle objects by class. A subclass has a stack of its own. */
export class Pool {
  static _CLSID = 0;
  static _globalPool: Pool = new Pool();

  _pools: Pooled[][] = [];

  static get<T>(cls: PooledClass<T>, ...args: unknown[]): T {
    return Pool._globalPool.get(cls, ...args);
  }

  static recover(obj: unknown): void {
    Pool._globalPool.recover(obj);
  }

  static size(cls: PooledClass<unknown>): number {
    return Pool._globalPool.size(cls);
  }

  static clear(cls: PooledClass<unknown>): void {
    Pool._globalPool.clear(cls);
  }

  get<T>(cls: PooledClass<T>, ...args: unknown[]): T {
    const marks = this.marksOf(cls);
    const obj = (this.stackOf(marks).pop() ?? new cls()) as Pooled;
    marks.__referenceCount++;
    obj.__InPool = false;
    if (args.length === 0) obj.init?.();
    else obj.init?.(...args);
    return obj as T;
  }

  recover(obj: unknown): void {
    if (!obj) return;
    const pooled = obj as Pooled;
    if (!Object.hasOwn(pooled, '__InPool')) {
      hostConsole.warn('Pool:引用出错,不是对象池创建的');
      return;
    }
    if (pooled.__InPool) {
      hostConsole.warn('Pool:引用出错,已在对象池中', pooled);
      return;
    }
    pooled.__InPool = true;
    pooled.disposeObj?.();
    const marks = this.marksOf(pooled.constructor as PooledClass<unknown>);
    marks.__referenceCount--;
    this.stackOf(marks).push(pooled);
  }

  size(cls: PooledClass<unknown>): number {
    return this.stackOf(this.marksOf(cls)).length;
  }

  /** Destroys the idle objects of this class. */
  clear(cls: PooledClass<unknown>): void {
    this.destroyAll(this.stackOf(this.marksOf(cls)));
  }

  clearAll(): void {
    for (const stack of this._pools) if (stack) this.destroyAll(stack);
    this._pools = [];
  }

  private destroyAll(stack: Pooled[]): void {
    for (const obj of stack) {
      obj.node?.removeSelf?.();
      obj.removeSelf?.();
      obj.destroy?.();
    }
    stack.length = 0;
  }

  private stackOf({ __POOLSIGN }: PoolMarks): Pooled[] {
    let stack = this._pools[__POOLSIGN];
    if (!stack) {
      stack = [];
      this._pools[__POOLSIGN] = stack;
    }
    return stack;
  }

  private marksOf(cls: PooledClass<unknown>): PoolMarks {
    const marks = cls as unknown as PoolMarks;
    if (!Object.hasOwn(marks, '__POOLSIGN')) {
      marks.__POOLSIGN = ++Pool._CLSID;
      marks.__referenceCount = 0;
    }
    return marks;
  }
}
