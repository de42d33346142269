/** One asset of a bundle. */
export interface AssetRecord {
  /** The registered asset type: "spriteFrame", "texture", "json", "text", "buffer", "font", "spine", "sound" … */
  type: string;
  /** Its files below the bundle's folder. */
  files: string[];
  /** Further data for the type, such as the insets of a sprite frame. */
  data?: unknown;
}

/**
 * The record file of a bundle. A path `*` + "/" + type matches every name, which replaces the star in the path and in
 * the files.
 */
export interface BundleRecord {
  name: string;
  /** Address of the bundle's folder, ending in "/". The default is that of the record file. */
  base?: string;
  /** Bundles that must be loaded with it. */
  deps?: string[];
  /** The assets by their path. */
  assets: Record<string, AssetRecord>;
}
