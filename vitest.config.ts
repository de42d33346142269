import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['{src,sandbox,test,scripts}/**/*.test.ts'],
    // Test files of one worker share their modules; test/setup.ts starts each file afresh.
    isolate: false,
    pool: 'threads',
    setupFiles: ['test/setup.ts'],
  },
});
