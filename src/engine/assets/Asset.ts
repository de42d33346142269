/**
 * Something that was loaded. It is counted: whoever keeps one takes a reference, and the last one given
 * back destroys it. Assets that the loader handed out go back through `release`.
 */
export class Asset {
  /** Every loaded asset that still lives. */
  static readonly loaded = new Set<Asset>();
  /** Gives an asset back to the loader that handed it out; the loader fills the slot. */
  static releaser: ((asset: Asset, isOnDestroy: boolean) => void) | null = null;

  name = '';
  /** Where its file came from. */
  nativeUrl = '';
  /** The bundle that it came out of; "" for a file outside every bundle. */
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

  /** Ends the asset whatever its count; a subclass frees here what it holds. */
  destroy(): void {
    this.isValid = false;
    Asset.loaded.delete(this);
  }
}
