import type { Asset } from '#engine/assets/Asset';
import { BufferAsset } from '#engine/assets/BufferAsset';
import type { Prefab } from '#engine/assets/Prefab';
import { TextAsset } from '#engine/assets/TextAsset';
import type { Node } from '#engine/scene/Node';
import { App } from '../App';
import { marksOf } from './AssetMarks';
import { destroyDelayOf } from './destroyDelay';
import { ResType, type ResTypeValue } from './ResType';

/** What `imlp` returns for each kind of asset: a text, its bytes, a new node, or the asset itself. */
export type InstanceOf<A> = A extends TextAsset
  ? string
  : A extends BufferAsset
    ? ArrayBuffer
    : A extends Prefab
      ? Node
      : A;

/** Kinds whose uses aren't counted. They stay until their wrapper is cleared. */
const UNCOUNTED: ReadonlySet<ResTypeValue> = new Set([ResType.TEXT, ResType.BUFFER, ResType.TTF]);

/** The bundle of a wrapper. It forgets the asset's path when the wrapper has ended. */
export interface ResOwner {
  readonly name: string;
  clear(res: ResBase): void;
}

/**
 * A loaded asset with a count of its uses: 1 for the cache and 1 for each instance. Some time after the last instance
 * was given back, the asset is destroyed.
 */
export class ResBase<A extends Asset = Asset> {
  refCount = 0;
  /** Milliseconds from the last use to the end. With 0 or less the asset is kept for ever. */
  clearTime: number;
  readonly needAutoRelease: boolean;
  protected isLocked = false;

  constructor(
    protected asset: A | null,
    /** The asset's path in its bundle, which is its key in the cache. */
    readonly url: string,
    readonly name: string,
    readonly type: ResTypeValue,
    protected readonly owner: ResOwner,
  ) {
    this.needAutoRelease = !UNCOUNTED.has(type);
    this.clearTime = destroyDelayOf(type);
    this.AddRef();
  }

  /** Hands out an instance. Call it as soon as the load has answered, as nothing else keeps the asset. */
  imlp(): InstanceOf<A> {
    const instance = this.getIns();
    if (this.needAutoRelease) {
      this.AddRef();
      this.tag(instance as object);
    }
    return instance;
  }

  /** Takes an instance back. The cache's own count stays, even after too many calls. */
  release(instance: unknown, _isOnDestroy = false): void {
    if (!this.isTagged(instance) || this.refCount <= 1) return;
    this.SubRef();
    if (this.needAutoRelease) this.destroy();
  }

  AddRef(): void {
    this.refCount++;
    this.asset?.addRef();
  }

  SubRef(): void {
    if (this.refCount === 0) return;
    this.refCount--;
    this.asset?.decRef();
  }

  /** Starts the time after which an unused asset is destroyed. */
  destroy(): void {
    if (!this.asset || this.refCount > 1 || this.isLocked) return;
    if (this.clearTime > 0) App.timer.once(this.clearTime, this, this.delayDestroy);
  }

  /** Starts a running time anew: whoever has just asked for the asset takes it only after this frame. */
  putOffEnd(): void {
    if (App.timer.has(this, this.delayDestroy)) this.destroy();
  }

  /** Destroys the asset, unless it is in use again. */
  delayDestroy(): void {
    if (this.isLocked || !this.asset || this.refCount > 1) return;
    this.SubRef();
    this.end();
  }

  destroyImmediately(): void {
    this.delayDestroy();
  }

  /** Drops all instances. The asset is destroyed after the usual time. */
  forceRelease(): void {
    while (this.refCount > 1) this.SubRef();
    this.destroy();
  }

  /** A locked asset is never destroyed. */
  setLock(isLocked = true): void {
    this.isLocked = isLocked;
  }

  /** Whether the asset has to stay: it is used or locked, or its kind isn't counted. */
  get isNeeded(): boolean {
    return this.hasUse() || this.isLocked || !this.needAutoRelease;
  }

  hasUse(): boolean {
    return this.refCount > 1;
  }

  /** Whether this wrapper belongs to the asset. */
  compare(asset: unknown): boolean {
    return !!asset && asset === this.asset;
  }

  protected isTagged(instance: unknown): boolean {
    return !!instance && typeof instance === 'object' && marksOf(instance).__$nx_res_asset_path__ === this.url;
  }

  protected getIns(): InstanceOf<A> {
    const asset: unknown = this.asset;
    if (asset instanceof TextAsset) return asset.text as InstanceOf<A>;
    if (asset instanceof BufferAsset) return asset.buffer as InstanceOf<A>;
    return asset as InstanceOf<A>;
  }

  protected tag(instance: object): void {
    marksOf(instance).__$nx_res_asset_path__ = this.url;
  }

  /** Drops the asset, and lets the bundle forget its path. */
  protected end(): void {
    const references = this.asset?.refCount ?? 0;
    this.asset = null;
    App.timer.clear(this, this.delayDestroy);
    if (App.config?.isDebug) App.log.nx(`[销毁资源]:${this.url}, 动态引用:${this.refCount}, 总引用:${references}`);
    this.owner.clear(this);
  }
}
