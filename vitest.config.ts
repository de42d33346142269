import { defineConfig, type Plugin } from 'vitest/config';
import { playsFromBundle } from './scripts/playsFromBundle.ts';

const FOLDERS = ['src', 'sandbox', 'test', 'scripts'];
const shared = {
  // Test files of one worker share their modules; test/setup.ts starts each test afresh.
  isolate: false,
  pool: 'threads',
  // What a play waits for ends by the game's own time. This is for what hangs, however busy the machine is.
  testTimeout: 600_000,
  hookTimeout: 600_000,
};

/** What a file finds by `import.meta.glob` changes while the file stays the same. */
const uncachedGlobs: Plugin = {
  name: 'uncached-globs',
  configureVitest({ experimental_defineCacheKeyGenerator: defineKey }) {
    defineKey(({ sourceCode }) => (sourceCode.includes('import.meta.glob') ? false : undefined));
  },
};

export default defineConfig({
  test: {
    projects: [
      {
        plugins: [uncachedGlobs],
        test: {
          ...shared,
          name: 'unit',
          include: FOLDERS.map((folder) => `${folder}/**/*.test.ts`),
          setupFiles: ['test/setupUnit.ts'],
          experimental: { fsModuleCache: true },
        },
      },
      {
        plugins: [playsFromBundle(FOLDERS)],
        test: { ...shared, name: 'play', include: FOLDERS.map((folder) => `${folder}/**/*.play.ts`) },
      },
    ],
  },
});
