import { defineConfig } from 'vite';

export default defineConfig(({ mode }) => ({
  // Relative addresses: the client may be served from any folder.
  base: './',
  clearScreen: false,
  publicDir: false,
  build: {
    target: 'es2022',
    emptyOutDir: true,
    // For the stack traces that players' devices report. No script names its map, so it need not be published.
    sourcemap: mode === 'production' && 'hidden',
    chunkSizeWarningLimit: 20_000,
    rolldownOptions: {
      // The browser run opens samples with the client as it is published.
      input: mode === 'e2e' ? ['index.html', 'e2e/index.html'] : 'index.html',
      output: {
        // Subscriptions are told apart by the names of their functions.
        keepNames: true,
        // Two files that are fetched side by side; a new version of the game leaves the library in the cache. What
        // src/gameContributions.ts leads to is a third, fetched from the server choice on.
        codeSplitting: {
          includeDependenciesRecursively: false,
          groups: [
            { name: 'library', tags: ['$initial'], test: /[\\/]node_modules[\\/]/, priority: 1 },
            { name: 'game', tags: ['$initial'], test: /[\\/]src[\\/](?!client)/ },
          ],
        },
      },
    },
  },
  // One bundle for development too: thousands of single modules take seconds to load.
  experimental: { bundledDev: true },
}));
