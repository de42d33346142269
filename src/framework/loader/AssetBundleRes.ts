import type { Asset } from '#engine/assets/Asset';
import type { AssetBundle } from '#engine/assets/AssetBundle';
import type { Prefab } from '#engine/assets/Prefab';
import { OutageError } from '#engine/host/OutageError';
import type { AnyClass } from '#engine/scene/ClassRegistry';
import { App } from '../App';
import type { LoadDedup, Loaded } from './LoadDedup';
import { LoaderConfig } from './LoaderConfig';
import { ResBase, type ResOwner } from './ResBase';
import { ResPrefab } from './ResPrefab';
import { ResType, resTypeOf } from './ResType';

const PATHS_PER_TICK = 200;
const TICK_MS = 16;

/** A loaded bundle. It creates the wrappers of its assets. */
export class AssetBundleRes implements ResOwner {
  /** A locked bundle is never unloaded. */
  isLocked = false;
  private isSweeping = false;

  constructor(
    readonly name: string,
    readonly bundle: AssetBundle,
    /** Shared by all bundles, with paths as keys, so no two bundles may contain the same path. */
    private readonly cache: LoadDedup<ResBase>,
  ) {}

  load(path: string, type: AnyClass<Asset> | null, done: Loaded<ResBase>): void {
    this.cache.get(path)?.putOffEnd();
    if (!this.cache.start(path, done)) return;
    this.bundle.load(path, type, (error, asset) => {
      if (error) App.log.warn(error.message);
      this.cache.end(path, asset ? this.wrap(asset, path) : null, error instanceof OutageError);
    });
  }

  clear(res: ResBase): void {
    this.cache.forget(res.url);
  }

  /** Destroys unused assets, some in each tick. `onEmpty` is called when no asset of the bundle is left. */
  sweep(paths: readonly string[], onEmpty: () => void): void {
    if (this.isLocked || this.isSweeping) return;
    this.isSweeping = true;
    let next = paths.length - 1;
    const tick = setInterval(() => {
      for (let i = 0; i < PATHS_PER_TICK && next >= 0; i++) this.freeUnused(paths[next--]);
      if (next >= 0) return;
      clearInterval(tick);
      this.isSweeping = false;
      // Checked again, as an asset that was free may have been loaded since.
      if (paths.every((path) => !this.cache.get(path) && !this.cache.isLoading(path))) onEmpty();
    }, TICK_MS);
  }

  private freeUnused(path: string): void {
    const res = this.cache.get(path);
    if (res && !res.isNeeded) res.destroyImmediately();
  }

  private wrap(asset: Asset, path: string): ResBase | null {
    const type = resTypeOf(asset);
    if (type === undefined) {
      App.log.error(`未注册的资源类型:${asset.constructor.name}`);
      return null;
    }
    const name = LoaderConfig.getNameByPath(path) ?? path;
    asset.name = name;
    if (type === ResType.PREFAB) {
      return new ResPrefab(asset as Prefab, path, name, type, this) as unknown as ResBase;
    }
    return new ResBase(asset, path, name, type, this);
  }
}
