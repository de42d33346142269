/** The assets of a bundle in the bundle table. A list is one folder, an object contains sub-folders. */
export type AssetTree = string | AssetTree[] | { [folder: string]: AssetTree };

/** One entry of the bundle table. */
export interface BundleEntry {
  bundleName: string;
  /** True when the bundle is on the content server and not part of the client. */
  remoteBundles?: unknown;
  md5?: string;
  assets?: AssetTree;
}

/** The assets of a bundle, by name and by path. */
export class LoaderConfigAB {
  readonly bundleName: string;
  readonly remoteBundles: unknown;
  readonly version: string | undefined;
  readonly name_path = new Map<string, string>();
  readonly path_name = new Map<string, string>();
  readonly assetNames: string[] = [];
  readonly assetPaths: string[] = [];

  constructor(entry: BundleEntry) {
    this.bundleName = entry.bundleName;
    this.remoteBundles = entry.remoteBundles;
    this.version = entry.md5;
    this.read(entry.assets, '');
  }

  private read(tree: AssetTree | undefined, folder: string): void {
    if (!tree) return;
    if (typeof tree === 'string') this.add(tree, folder);
    else if (Array.isArray(tree)) for (const item of tree) this.read(item, folder);
    else for (const [key, below] of Object.entries(tree)) this.read(below, `${folder}${key}/`);
  }

  /** Adds an asset. "@coin" is the sprite frame of a picture, "$coin" its texture. */
  private add(text: string, folder: string): void {
    const kind = text[0] === '@' ? '/spriteFrame' : text[0] === '$' ? '/texture' : '';
    const name = kind ? text.slice(1) : text;
    const path = folder + name + kind;
    this.name_path.set(name, path);
    this.path_name.set(path, name);
    this.assetNames.push(name);
    this.assetPaths.push(path);
  }
}
