import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['{src,sandbox,test,scripts}/**/*.test.ts'],
    // Test files of one worker share their modules; test/setup.ts starts each file afresh.
    isolate: false,
    pool: 'threads',
    // Tests that play the game from its launch on take seconds on a busy machine.
    testTimeout: 30_000,
    setupFiles: ['test/setup.ts'],
  },
});
