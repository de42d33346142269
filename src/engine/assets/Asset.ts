/**
 * Something that was loaded. References to it are counted: code that keeps an asset takes one, and giving back the last
 * destroys it. Assets from the loader are given back with `release`.
 */
export class Asset {
  /** Every loaded asset that wasn't destroyed. */
  static readonly loaded = new Set<Asset>();
  /** Gives an asset back to the loader, which fills this slot. */
  static releaser: ((asset: Asset, isOnDestroy: boolean) => void) | null = null;

  name = '';
  /** The address of its file. */
  nativeUrl = '';
  /** The bundle that contains it; "" for a file outside of bundles. */
  bundleName = '';
  refCount = 0;
  isValid = true;

  addRef(): this {
    this.refCount++;
    return this;
  }

  decRef(): this {
    if (this.refCount > 0) this.refCount--;
    if (this.refCount === 0) this.destroy();
    return this;
  }

  /** Hands the asset back to the loader. */
  release(isOnDestroy = false): this {
    Asset.releaser?.(this, isOnDestroy);
    return this;
  }

  /** Destroys the asset whatever its count. Subclasses free their memory here. */
  destroy(): void {
    this.isValid = false;
    Asset.loaded.delete(this);
  }
}
