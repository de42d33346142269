import type { Asset } from '#engine/assets/Asset';
import { BufferAsset } from '#engine/assets/BufferAsset';
import type { Prefab } from '#engine/assets/Prefab';
import { TextAsset } from '#engine/assets/TextAsset';
import type { Node } from '#engine/scene/Node';
import { App } from '../App';
import { marksOf } from './AssetMarks';
import { destroyDelayOf } from './destroyDelay';
import { ResType, type ResTypeValue } from './ResType';

/** What `imlp` gives for a kind of asset: a text, its bytes, a new node, or the asset itself. */
export type InstanceOf<A> = A extends TextAsset
  ? string
  : A extends BufferAsset
    ? ArrayBuffer
    : A extends Prefab
      ? Node
      : A;

/** Kinds that are handed out without counting; they stay until their wrapper is cleared. */
const UNCOUNTED: ReadonlySet<ResTypeValue> = new Set([ResType.TEXT, ResType.BUFFER, ResType.TTF]);

/** The bundle side of a wrapper: it forgets the path once the wrapper is done. */
export interface ResOwner {
  readonly name: string;
  clear(res: ResBase): void;
}

/**
 * A loaded asset with the count of what was handed out: 1 for the cache and 1 for each instance. Some
 * time after the last one came back the asset is destroyed.
 */
export class ResBase<A extends Asset = Asset> {
  refCount = 0;
  /** Milliseconds between the last use and the end; 0 or less: kept for good. */
  clearTime: number;
  readonly needAutoRelease: boolean;
  protected isLocked = false;

  constructor(
    protected asset: A | null,
    /** Asset path inside its bundle; the key of the cache. */
    readonly url: string,
    readonly name: string,
    readonly type: ResTypeValue,
    protected readonly owner: ResOwner,
  ) {
    this.needAutoRelease = !UNCOUNTED.has(type);
    this.clearTime = destroyDelayOf(type);
    this.AddRef();
  }

  /** Hands out an instance. Do it in the same turn in which the load answered: the load itself holds none. */
  imlp(): InstanceOf<A> {
    const instance = this.getIns();
    if (this.needAutoRelease) {
      this.AddRef();
      this.tag(instance as object);
    }
    return instance;
  }

  /** Takes an instance back. Too many returns never touch the cache's own reference. */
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

  /** Starts the time after which an unused asset goes. */
  destroy(): void {
    if (!this.asset || this.refCount > 1 || this.isLocked) return;
    if (this.clearTime > 0) App.timer.once(this.clearTime, this, this.delayDestroy);
  }

  /** Ends the asset unless it was handed out again meanwhile. */
  delayDestroy(): void {
    if (this.isLocked || !this.asset || this.refCount > 1) return;
    this.SubRef();
    this.end();
  }

  destroyImmediately(): void {
    this.delayDestroy();
  }

  /** Drops every hand-out; the asset goes after its delay. */
  forceRelease(): void {
    while (this.refCount > 1) this.SubRef();
    this.destroy();
  }

  /** A locked asset is never destroyed. */
  setLock(isLocked = true): void {
    this.isLocked = isLocked;
  }

  /** Whether anything but the cache needs it: uncounted kinds and locked ones always count as needed. */
  get isNeeded(): boolean {
    return this.hasUse() || this.isLocked || !this.needAutoRelease;
  }

  hasUse(): boolean {
    return this.refCount > 1;
  }

  /** Whether the asset is this one. */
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

  /** Forgets the asset and has the bundle forget the path. */
  protected end(): void {
    const references = this.asset?.refCount ?? 0;
    this.asset = null;
    App.timer.clear(this, this.delayDestroy);
    if (App.config?.isDebug) App.log.nx(`[销毁资源]:${this.url}, 动态引用:${this.refCount}, 总引用:${references}`);
    this.owner.clear(this);
  }
}
