import { Asset } from './Asset';
import { type AssetBundle, FileBundle, type FileLoader } from './AssetBundle';
import { AssetTypes } from './AssetTypes';
import type { BundleRecord } from './BundleRecord';
import { type Done, Downloader, type DownloadOptions } from './Downloader';
import { FileParser } from './FileParser';
import { LostFiles } from './LostFiles';
import { settleOnce } from './settleOnce';
import './commonAssetTypes';

export type BundleProducer = (
  id: string,
  record: BundleRecord,
  options: DownloadOptions,
  done: Done<AssetBundle>,
) => void;

/** The kind of asset for each file extension. All others are bytes. */
const REMOTE_TYPES: Record<string, string> = {
  '.json': 'json',
  '.txt': 'text',
  '.atlas': 'text',
  '.manifest': 'text',
  '.png': 'image',
  '.jpg': 'image',
  '.jpeg': 'image',
  '.webp': 'image',
  '.svg': 'image',
};

/** Loads bundles, their assets and single remote files. The loader counts their uses. */
export class AssetManager {
  static downloader = new Downloader();
  static parser = new FileParser();
  /** Makes a bundle from its record. It can be replaced. */
  static produceBundle: BundleProducer = AssetManager.createBundle;
  private static bundles = new Map<string, AssetBundle>();
  private static bundleFiles = new LostFiles(AssetManager.loadFile);

  static getBundle(name: string): AssetBundle | undefined {
    return AssetManager.bundles.get(name);
  }

  /** Registers a bundle that was made in code. */
  static addBundle(bundle: AssetBundle): void {
    AssetManager.bundles.set(bundle.name, bundle);
  }

  /** Removes a bundle. Its assets stay until `releaseAll` of the bundle is called. */
  static removeBundle(bundle: AssetBundle): void {
    AssetManager.bundles.delete(bundle.name);
  }

  /** Loads a bundle. If it is loaded already, `done` is called at once. */
  static loadBundle(name: string, done: Done<AssetBundle>): void {
    const known = AssetManager.bundles.get(name);
    if (known) {
      done(null, known);
      return;
    }
    const options = {};
    AssetManager.downloader.download(name, name, 'bundle', options, (error, record) => {
      if (error) done(error);
      else AssetManager.produceBundle(name, record as BundleRecord, options, done);
    });
  }

  /** Loads a file outside of bundles, as an asset that belongs to the caller. */
  static loadRemote(url: string, options: DownloadOptions, done: Done<Asset>): void {
    const extension = AssetManager.extensionOf(url);
    AssetManager.loadFile(url, options, (error, content) => {
      if (error) {
        done(error);
        return;
      }
      const type = REMOTE_TYPES[extension] ?? 'buffer';
      AssetTypes.make([content], { type, files: [url] }, url).then((asset) => done(null, asset), done);
    });
  }

  /** The extension before the query, in lower case with its dot; "" when there is none. */
  static extensionOf(url: string): string {
    return /\.[a-z0-9]+$/i.exec(url.split(/[?#]/, 1)[0])?.[0].toLowerCase() ?? '';
  }

  /** Resets everything to the state before the launch. */
  static reset(): void {
    AssetManager.downloader = new Downloader();
    AssetManager.parser = new FileParser();
    AssetManager.produceBundle = AssetManager.createBundle;
    AssetManager.bundles.clear();
    AssetManager.bundleFiles = new LostFiles(AssetManager.loadFile);
    Asset.loaded.clear();
  }

  private static loadFile(url: string, options: DownloadOptions, done: Done): void {
    const extension = AssetManager.extensionOf(url);
    AssetManager.downloader.download(url, url, extension, options, (error, file) => {
      if (error) done(error);
      else settleOnce((settle) => AssetManager.parser.parse(file, extension, options, settle), done);
    });
  }

  private static createBundle(
    id: string,
    record: BundleRecord,
    options: DownloadOptions,
    done: Done<AssetBundle>,
  ): void {
    if (!record?.assets || typeof record.assets !== 'object') {
      done(new Error(`Bundle "${id}" has no readable record`));
      return;
    }
    const loadFile: FileLoader = (url, own, loaded) =>
      AssetManager.bundleFiles.load(url, { ...options, ...own }, loaded);
    const bundle = new FileBundle({ ...record, name: record.name ?? id }, loadFile);
    AssetManager.addBundle(bundle);
    done(null, bundle);
  }
}
