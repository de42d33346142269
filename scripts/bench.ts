import { pathToFileURL } from 'node:url';
import { build } from 'vite';
import { figureLine } from '#test/bench/figureLine';
import { isBusy } from '#test/bench/isBusy';
import { coldStartMs } from '../e2e/coldStartMs';

const outDir = 'node_modules/.cache/bench';
const wanted = process.argv.slice(2).join(' ');
const COLD_START = 'from an empty page to the server choice, in a browser';

// Built like the client: single modules, as tests load them, would make every call across files slower. One file:
// parts of their own would run before the list of figures is made.
await build({
  logLevel: 'warn',
  build: {
    ssr: 'test/bench/run.ts',
    outDir,
    rolldownOptions: { input: 'test/bench/run.ts', output: { entryFileNames: 'run.js', codeSplitting: false } },
  },
});
await import(pathToFileURL(`${outDir}/run.js`).href);
if (COLD_START.includes(wanted)) {
  const wasBusy = isBusy();
  console.log(figureLine(COLD_START, await coldStartMs(), 1500, 'ms', wasBusy || isBusy()));
}
process.exit();
