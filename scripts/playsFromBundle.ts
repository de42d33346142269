import { readdirSync } from 'node:fs';
import { relative } from 'node:path';
import type { Plugin } from 'vitest/config';
import { nodeBundle } from './nodeBundle.ts';

const HOOKS = 'test/setup.ts';

const withSlashes = (path: string) => path.replaceAll('\\', '/');

/** Every `*.play.ts` plays the whole client; the test runner gets each as a few lines that load it from one bundle. */
export function playsFromBundle(folders: readonly string[]): Plugin {
  let bundle: ReturnType<typeof nodeBundle> | undefined;
  const loaded = new Set<string>();
  const playsIn = (folder: string) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => file.endsWith('.play.ts'))
      .map((file) => `${folder}/${withSlashes(file)}`);
  return {
    name: 'plays-from-bundle',
    enforce: 'pre',
    /** Files that change have the plays bundled anew. Only the runner's watcher hears of them, never `watchChange`. */
    configureVitest({ vitest }) {
      vitest.vite.watcher.on('all', () => {
        bundle = undefined;
        for (const play of loaded) vitest.invalidateFile(play);
      });
    },
    async load(id) {
      if (!id.endsWith('.play.ts')) return null;
      loaded.add(id);
      bundle ??= nodeBundle([HOOKS, ...folders.flatMap(playsIn)]);
      const addressOf = await bundle;
      return `
        import { setUpTests } from ${JSON.stringify(addressOf(HOOKS))};
        setUpTests();
        await import(${JSON.stringify(addressOf(withSlashes(relative('.', id))))});`;
    },
  };
}
