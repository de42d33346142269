import { bundleFile } from './contentOf';
import type { DataFile } from './dataFiles';

/**
 * Many small files of the bundles as one, by their paths. The keys are patterns, the values the names that take the
 * place of the star. A file that is not in it travels by itself, so nothing breaks without it:
 * `npm run bench "on a phone"` counts those that do.
 */
export function parcel(files: Record<string, string>): DataFile {
  const paths = Object.entries(files).flatMap(([patterns, names]) =>
    words(names).flatMap((name) => words(patterns).map((pattern) => pattern.replace('*', name))),
  );
  let packed: Promise<string> | undefined;
  return {
    extension: 'json',
    content() {
      packed ??= pack(paths);
      return packed;
    },
  };
}

async function pack(paths: readonly string[]): Promise<string> {
  const texts = paths.map(async (path) => {
    const [bundle = '', file = ''] = path.split('/');
    return [`remote/${path}`, (await bundleFile(bundle, file))?.body];
  });
  return JSON.stringify(Object.fromEntries(await Promise.all(texts)));
}

const words = (text: string) => text.trim().split(/\s+/);
