import type { AnyClass } from '../scene/ClassRegistry';
import { Asset } from './Asset';
import type { AssetRecord } from './BundleRecord';

/** Makes an asset out of the contents of its files, in the order in which its record lists them. */
export type AssetMaker = (contents: unknown[], record: AssetRecord) => Asset | Promise<Asset>;

const makers = new Map<string, AssetMaker>();
const takingText = new Set<string>();
const names = new Map<AnyClass, string>();

/** The kinds of assets by the name that bundles use for them. Each kind registers beside its own class. */
export class AssetTypes {
  static register(name: string, cls: AnyClass<Asset>, make: AssetMaker): void {
    makers.set(name, make);
    names.set(cls, name);
  }

  /** The maker of this kind parses its JSON files itself. Those that are at hand already may still come parsed. */
  static takeJsonAsText(name: string): void {
    takingText.add(name);
  }

  static takesJsonAsText(name: string): boolean {
    return takingText.has(name);
  }

  /** Rejects with what is wrong with the files. */
  static async make(contents: unknown[], record: AssetRecord, nativeUrl: string): Promise<Asset> {
    const make = makers.get(record.type);
    if (!make) throw new Error(`There is no asset type "${record.type}"`);
    const asset = await make(contents, record);
    asset.nativeUrl = nativeUrl;
    Asset.loaded.add(asset);
    return asset;
  }

  /** The name of an asset's kind, or of an asset class; undefined for a class nobody registered. */
  static nameOf(target: Asset | AnyClass<Asset>): string | undefined {
    for (let cls = typeof target === 'function' ? target : target.constructor; cls; cls = Object.getPrototypeOf(cls)) {
      const name = names.get(cls as AnyClass);
      if (name) return name;
    }
    return undefined;
  }
}
