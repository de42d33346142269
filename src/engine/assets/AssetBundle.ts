import { HostPage } from '../host/HostPage';
import type { AnyClass } from '../scene/ClassRegistry';
import { Asset } from './Asset';
import { AssetTypes } from './AssetTypes';
import type { AssetRecord, BundleRecord } from './BundleRecord';
import type { Done, DownloadOptions } from './Downloader';

/** Loads one file and hands out its content. */
export type FileLoader = (address: string, options: DownloadOptions, done: Done) => void;

/** What the loader needs of a bundle. Assets made in code come in bundles of their own kind. */
export interface AssetBundle {
  readonly name: string;
  readonly deps: readonly string[];
  /** The paths of all its assets. */
  readonly paths: readonly string[];
  /** With a class, an asset of another kind counts as missing. */
  load(path: string, type: AnyClass<Asset> | null, done: Done<Asset>): void;
  /** Starts the requests for the asset's files, so that a load soon afterwards is quicker. */
  fetchAhead?(path: string): void;
  /** Destroys all assets of the bundle that still exist. */
  releaseAll(): void;
}

/** A bundle of files. */
export class FileBundle implements AssetBundle {
  readonly name: string;
  readonly deps: readonly string[];
  readonly paths: readonly string[];

  constructor(
    private readonly record: BundleRecord,
    private readonly loadFile: FileLoader,
  ) {
    this.name = record.name;
    this.deps = record.deps ?? [];
    this.paths = Object.keys(record.assets);
  }

  load(path: string, type: AnyClass<Asset> | null, done: Done<Asset>): void {
    const record = this.recordOf(path);
    if (!record) {
      done(new Error(`Bundle "${this.name}" has no asset "${path}"`));
      return;
    }
    const contents: unknown[] = [];
    let failed: Error | null = null;
    let missing = record.files.length;
    const settle = () => {
      if (failed) done(failed);
      else void this.make(path, type, record, contents, done);
    };
    if (missing === 0) settle();
    const options = { jsonAsText: AssetTypes.takesJsonAsText(record.type) };
    record.files.forEach((file, index) => {
      this.loadFile(this.addressOf(file), options, (error, content) => {
        failed ??= error;
        contents[index] = content;
        if (--missing === 0) settle();
      });
    });
  }

  fetchAhead(path: string): void {
    for (const file of this.recordOf(path)?.files ?? []) HostPage.begin(this.addressOf(file));
  }

  releaseAll(): void {
    for (const asset of Asset.loaded) if (asset.bundleName === this.name) asset.destroy();
  }

  private async make(
    path: string,
    type: AnyClass<Asset> | null,
    record: AssetRecord,
    contents: unknown[],
    done: Done<Asset>,
  ): Promise<void> {
    let asset: Asset;
    try {
      asset = await AssetTypes.make(contents, record, this.addressOf(record.files[0] ?? ''));
      asset.name ||= path;
      asset.bundleName = this.name;
      const isWanted = !type || asset instanceof type;
      if (!isWanted) {
        asset.destroy();
        throw new Error(`it is a ${record.type}, not a ${type.name}`);
      }
    } catch (error) {
      done(new Error(`Asset "${path}" of bundle "${this.name}": ${error instanceof Error ? error.message : error}`));
      return;
    }
    done(null, asset);
  }

  private addressOf(file: string): string {
    return (this.record.base ?? '') + file.split('/').map(encodeURIComponent).join('/');
  }

  private recordOf(path: string): AssetRecord | undefined {
    const { assets } = this.record;
    if (Object.hasOwn(assets, path)) return assets[path];
    const at = path.lastIndexOf('/');
    const pattern = assets[`*${path.slice(at)}`];
    if (at < 0 || !pattern) return undefined;
    return { ...pattern, files: pattern.files.map((file) => file.replace('*', () => path.slice(0, at))) };
  }
}
