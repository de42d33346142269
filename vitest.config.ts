import { defineConfig, type Plugin } from 'vitest/config';
import { playsFromBundle } from './scripts/playsFromBundle.ts';

const FOLDERS = ['src', 'sandbox', 'test', 'scripts'];
const shared = {
  // Test files of one worker share their modules; test/setup.ts starts each test afresh.
  isolate: false,
  pool: 'threads',
  // Tests that play the game from its launch on take a minute on a busy machine.
  testTimeout: 180_000,
  hookTimeout: 180_000,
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
