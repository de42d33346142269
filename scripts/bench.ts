import { pathToFileURL } from 'node:url';
import { build } from 'vite';
import { figureLine } from '#test/bench/figureLine';
import { isBusy } from '#test/bench/isBusy';
import { coldStartMs } from '../e2e/coldStartMs';
import { mainFrameMs } from '../e2e/mainFrameMs';

const outDir = 'node_modules/.cache/bench';
const wanted = process.argv.slice(2).join(' ');
/** What only a browser can tell: name, budget and measure. */
const BROWSER_FIGURES: [name: string, budget: number, measure: () => Promise<number>][] = [
  ['one frame of the main screen, in a browser', 2, mainFrameMs],
  ['one frame of five against five, in a browser', 4, () => mainFrameMs('Melee')],
  ['from an empty page to the server choice, in a browser', 1500, coldStartMs],
];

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
for (const [name, budget, measure] of BROWSER_FIGURES) {
  if (!name.includes(wanted)) continue;
  const wasBusy = await isBusy();
  console.log(figureLine(name, await measure(), budget, 'ms', wasBusy || (await isBusy())));
}
process.exit();
