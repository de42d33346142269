import { readFile, writeFile } from 'node:fs/promises';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import { defineConfig, type Plugin } from 'vite';

const pack = promisify(brotliCompress);

const HINT = '//# allFunctionsCalledOnLoad';

/**
 * Has Chromium compile the game's scripts whole, on another thread, while they arrive. Otherwise each function is
 * compiled at its first call, and a login calls thousands. Most of the library is never called, so it is left out.
 */
function compileAhead(): Plugin {
  return {
    name: 'compile-ahead',
    apply: 'build',
    outputOptions: (options) => ({ ...options, postBanner: ({ name }) => (name === 'library' ? '' : HINT) }),
    generateBundle: {
      order: 'post',
      // The hint counts only before any code, and the bundler has put its list of preloads above it. The two lines
      // change places, which leaves the source map true.
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type !== 'chunk' || !file.code.includes(`\n${HINT}\n`)) continue;
          file.code = `${HINT}\n${file.code.replace(`${HINT}\n`, '')}`;
        }
      },
    },
  };
}

/** Writes each text once more, packed as small as can be, for content servers that send such files as they are. */
function packFiles(): Plugin {
  return {
    name: 'pack-files',
    apply: 'build',
    async writeBundle({ dir = '' }, bundle) {
      const texts = Object.keys(bundle).filter((file) => /\.(js|html)$/.test(file));
      await Promise.all(
        texts.map(async (file) => writeFile(`${dir}/${file}.br`, await pack(await readFile(`${dir}/${file}`)))),
      );
    },
  };
}

export default defineConfig(({ mode }) => ({
  // Relative addresses: the client may be served from any folder.
  base: './',
  clearScreen: false,
  publicDir: false,
  plugins: [compileAhead(), packFiles()],
  build: {
    // Runs from Safari 15.4 on, too. That one as the target would turn each private field into a slow WeakMap, because of
    // a fault with functions in the first values of fields: private ones must have none there.
    target: 'safari16',
    emptyOutDir: true,
    // For the stack traces that players' devices report. No script names its map, so it need not be published.
    sourcemap: mode === 'production' && 'hidden',
    // The libraries' authors ask for it.
    license: mode === 'production' && { fileName: 'licences.md' },
    chunkSizeWarningLimit: 20_000,
    rolldownOptions: {
      // The browser run opens samples with the client as it is published.
      input: mode === 'e2e' ? ['index.html', 'e2e/index.html'] : 'index.html',
      output: {
        // Subscriptions are told apart by the names of their functions.
        keepNames: true,
        // The name's font has its licence in such a comment.
        comments: { legal: true },
        // Two files that are fetched side by side; a new version of the game leaves the library in the cache. What
        // src/gameContributions.ts leads to is a third, fetched from the server choice on: without its own line here it
        // would be cut in two, because the developers' tools share a part of it. The bundler's own helpers, whose names
        // begin with a zero, come with the library: as files they would keep the game waiting for a free connection.
        codeSplitting: {
          includeDependenciesRecursively: false,
          groups: [
            { name: 'library', tags: ['$initial'], test: /[\\/]node_modules[\\/]|^\0/, priority: 1 },
            { name: 'game', tags: ['$initial'], test: /[\\/]src[\\/](?!client)/ },
            {
              name: 'features',
              test: /[\\/]src[\\/](?!client|gameContributions|features[\\/]debug[\\/]tools)/,
            },
          ],
        },
      },
    },
  },
  // One bundle for development too: thousands of single modules take seconds to load.
  experimental: { bundledDev: true },
}));
