import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, type Plugin } from 'vite';

// Whatever plays without a screen runs in UTC, and so do the unit tests, whose configuration imports this file: the
// local world's carts, shops and days follow from the time, and must be the same on every machine.
process.env.TZ = 'UTC';

const CACHE = 'node_modules/.cache/bundles';
const FOUND_FILES = '\0sandbox-files';
const FOUND_IMPORT = /\bimport\(\s*\/\* @vite-ignore \*\//g;

/**
 * The client, the local world and these files as one bundle for Node, which loads in a fraction of the time that
 * thousands of single modules take. Returns what gives the address of a file in it. It lasts as long as the process.
 */
export async function nodeBundle(files: readonly string[]): Promise<(file: string) => string> {
  mkdirSync(CACHE, { recursive: true });
  const outDir = mkdtempSync(resolve(CACHE, 'run-'));
  process.once('exit', () => rmSync(outDir, { recursive: true, force: true }));
  const nameOf = (file: string) => file.replace(/\W/g, '_');
  await build({
    configFile: false,
    mode: 'test',
    logLevel: 'error',
    publicDir: false,
    plugins: [sandboxFiles()],
    ssr: { noExternal: true, external: ['vitest', 'ws'] },
    build: {
      ssr: true,
      outDir,
      target: 'node20',
      sourcemap: true,
      rolldownOptions: {
        input: Object.fromEntries(files.map((file) => [nameOf(file), file])),
        output: { keepNames: true, entryFileNames: '[name].mjs', chunkFileNames: '[name]-[hash].mjs' },
      },
    },
  });
  return (file) => pathToFileURL(join(outDir, `${nameOf(file)}.mjs`)).href;
}

/** The sandbox finds its features and rows by reading its folders; what it finds there comes from the bundle. */
function sandboxFiles(): Plugin {
  const root = pathToFileURL(resolve()).href;
  return {
    name: 'sandbox-files',
    resolveId: { filter: { id: /^\0sandbox-files$/ }, handler: (id) => id },
    load: {
      filter: { id: /^\0sandbox-files$/ },
      handler: () => `
        const files = import.meta.glob(['/sandbox/**/*.ts', '!**/*.{test,play,bench}.ts']);
        export const importFound = (address) => files[String(address).slice(${root.length})]();`,
    },
    transform: {
      order: 'pre',
      filter: { id: /\/sandbox\/.*\.ts$/, code: /import\.meta\.url|@vite-ignore/ },
      handler: (code, id) => {
        const own = code.replaceAll('import.meta.url', JSON.stringify(pathToFileURL(id).href));
        const found = own.replace(FOUND_IMPORT, 'importFound(');
        return { code: found === own ? own : `${found}\nimport { importFound } from '${FOUND_FILES}';`, map: null };
      },
    },
  };
}
