import { readdirSync } from 'node:fs';
import { relative } from 'node:path';
import type { Plugin } from 'vite';
import { nodeBundle } from './nodeBundle.ts';

const HOOKS = 'test/setup.ts';

const withSlashes = (path: string) => path.replaceAll('\\', '/');

/** Every `*.play.ts` plays the whole client; the test runner gets each as a few lines that load it from one bundle. */
export function playsFromBundle(folders: readonly string[]): Plugin {
  let bundle: ReturnType<typeof nodeBundle> | undefined;
  const playsIn = (folder: string) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => file.endsWith('.play.ts'))
      .map((file) => `${folder}/${withSlashes(file)}`);
  return {
    name: 'plays-from-bundle',
    enforce: 'pre',
    watchChange() {
      bundle = undefined;
    },
    async load(id) {
      if (!id.endsWith('.play.ts')) return null;
      bundle ??= nodeBundle([HOOKS, ...folders.flatMap(playsIn)]);
      const addressOf = await bundle;
      return `
        import { setUpTests } from '${addressOf(HOOKS)}';
        setUpTests();
        await import('${addressOf(withSlashes(relative('.', id)))}');`;
    },
  };
}
