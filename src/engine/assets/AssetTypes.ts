import type { AnyClass } from '../scene/ClassRegistry';
import { Asset } from './Asset';
import type { AssetRecord } from './BundleRecord';

/** Makes an asset from the contents of its files, in the order of its record. */
export type AssetMaker = (contents: unknown[], record: AssetRecord) => Asset | Promise<Asset>;

const makers = new Map<string, AssetMaker>();
const takingText = new Set<string>();
const names = new Map<AnyClass, string>();

/** The kinds of assets by the names that bundles use. Each kind is registered beside its class. */
export class AssetTypes {
  static register(name: string, cls: AnyClass<Asset>, make: AssetMaker): void {
    makers.set(name, make);
    names.set(cls, name);
  }

  /** The maker of this kind wants its JSON files as text. Files that were loaded already may still come parsed. */
  static takeJsonAsText(name: string): void {
    takingText.add(name);
  }

  static takesJsonAsText(name: string): boolean {
    return takingText.has(name);
  }

  /** Makes an asset. Rejects if something is wrong with its files. */
  static async make(contents: unknown[], record: AssetRecord, nativeUrl: string): Promise<Asset> {
    const make = makers.get(record.type);
    if (!make) throw new Error(`There is no asset type "${record.type}"`);
    const asset = await make(contents, record);
    asset.nativeUrl = nativeUrl;
    Asset.loaded.add(asset);
    return asset;
  }

  /** The name of an asset's kind, or of a class. Undefined for a class that wasn't registered. */
  static nameOf(target: Asset | AnyClass<Asset>): string | undefined {
    for (let cls = typeof target === 'function' ? target : target.constructor; cls; cls = Object.getPrototypeOf(cls)) {
      const name = names.get(cls as AnyClass);
      if (name) return name;
    }
    return undefined;
  }
}
