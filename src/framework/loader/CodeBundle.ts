import type { AssetBundle } from '#engine/assets/AssetBundle';

/** A bundle whose assets are made by the program. It is asked before the bundle table. */
export interface CodeBundle extends AssetBundle {
  /** The path of an asset given by its name or its path; undefined for anything else. */
  pathOf(nameOrPath: string): string | undefined;
  /** The name that belongs to such a path. */
  nameOf(path: string): string;
}
