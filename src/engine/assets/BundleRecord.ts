/** One asset of a bundle. */
export interface AssetRecord {
  /** The registered asset type: "spriteFrame", "texture", "json", "text", "buffer", "font", "spine", "sound" … */
  type: string;
  /** Its files below the bundle's folder. */
  files: string[];
  /** Whatever the type needs besides the files; for a sprite frame its insets and the like. */
  data?: unknown;
}

/**
 * The configuration file of a bundle. The path `*` + "/" + type answers for every name: the name takes
 * the place of the star, in the path and in the files.
 */
export interface BundleRecord {
  name: string;
  /** Address of the bundle's folder, ending in "/"; the place of the configuration file when absent. */
  base?: string;
  /** Bundles that must be loaded with it. */
  deps?: string[];
  /** By asset path. */
  assets: Record<string, AssetRecord>;
}
