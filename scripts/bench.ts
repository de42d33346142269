import { pathToFileURL } from 'node:url';
import { build } from 'vite';

const outDir = 'node_modules/.cache/bench';

// Built like the client: single modules, as tests load them, would make every call across files slower.
await build({
  logLevel: 'warn',
  build: {
    ssr: 'test/bench/run.ts',
    outDir,
    rolldownOptions: { input: 'test/bench/run.ts', output: { entryFileNames: 'run.js' } },
  },
});
await import(pathToFileURL(`${outDir}/run.js`).href);
process.exit();
