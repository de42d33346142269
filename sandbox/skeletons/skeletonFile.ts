import { createSkeleton } from './createSkeleton';
import type { SkeletonFiles } from './Rig';

/** How many skeletons are kept: the files of one are asked for right after the other. */
const KEPT = 8;
const made = new Map<string, SkeletonFiles>();

/** One file of the skeleton of any name: "json", "atlas" or "svg"; null for any other. */
export function skeletonFile(name: string, extension: string): string | null {
  if (extension !== 'json' && extension !== 'atlas' && extension !== 'svg') return null;
  let files = made.get(name);
  if (!files) {
    files = createSkeleton(name).files();
    made.set(name, files);
    for (const oldest of made.keys()) {
      if (made.size <= KEPT) break;
      made.delete(oldest);
    }
  }
  return files[extension];
}
