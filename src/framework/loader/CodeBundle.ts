import type { Asset } from '#engine/assets/Asset';
import type { AssetBundle } from '#engine/assets/AssetBundle';
import type { Done } from '#engine/assets/Downloader';
import { LoaderConfig } from './LoaderConfig';

/**
 * A bundle whose assets are made by code from their names. The loader checks it before the bundle table, and counts its
 * assets like files.
 */
export abstract class CodeBundle implements AssetBundle {
  readonly deps = [];

  constructor(
    readonly name: string,
    /** The assets' paths begin with this, so that they differ from those of files. */
    private readonly folder: string,
  ) {
    LoaderConfig.addCodeBundle(this);
  }

  protected abstract names(): Iterable<string>;

  protected abstract has(name: string): boolean;

  protected abstract make(name: string): Asset;

  get paths(): string[] {
    return Array.from(this.names(), (name) => this.folder + name);
  }

  /** The path of an asset, given by its name or path. Undefined if it isn't from this bundle. */
  pathOf(nameOrPath: string): string | undefined {
    const name = this.nameOf(nameOrPath);
    return this.has(name) ? this.folder + name : undefined;
  }

  nameOf(path: string): string {
    return path.startsWith(this.folder) ? path.slice(this.folder.length) : path;
  }

  load(path: string, _type: unknown, done: Done<Asset>): void {
    const name = this.nameOf(path);
    if (this.has(name)) done(null, this.make(name));
    else done(new Error(`Nothing is called "${name}" in "${this.name}"`));
  }

  /** Does nothing, as assets made by code have nothing to free. */
  releaseAll(): void {}
}
