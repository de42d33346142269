import { spawn } from 'node:child_process';

interface Step {
  name: string;
  command: string;
  /** What to do when the step fails. */
  help: string;
}

/** One stage after the other, the quick ones first; the steps of a stage run side by side. */
const STAGES: Step[][] = [
  [
    { name: 'lint', command: 'biome check . --error-on-warnings', help: '"npm run format" mends most of it.' },
    { name: 'types', command: 'tsc', help: 'The first error often causes the others.' },
    {
      name: 'types without a host',
      command: 'tsc -p src/battle/sim',
      help: 'The simulation, the core and the tables have no screen, timers or console, and look whether an index finds something.',
    },
    { name: 'layers', command: 'tsx scripts/layers.ts', help: 'The table of folders stands in docs/architecture.md.' },
    { name: 'browser', command: 'tsx scripts/browser.ts', help: 'The last step plays the game in a browser.' },
  ],
  [
    {
      name: 'unit tests and plays',
      command: 'vitest run --reporter=dot --silent=passed-only',
      help: '"npx vitest run PATH" runs one file again.',
    },
    { name: 'build', command: 'vite build', help: 'The build takes the same sources as "npm start".' },
  ],
  [
    {
      name: 'crawl',
      command: 'tsx scripts/crawl.ts --depth 1',
      help: '"npm run crawl UI_ID" crawls one function again.',
    },
  ],
  [{ name: 'game in the browser', command: 'tsx e2e/run.ts', help: 'A picture of every view is in e2e/out.' }],
];

let passed = 0;
let failed = 0;
const startedAt = Date.now();
for (const stage of STAGES) {
  const results = await Promise.all(stage.map(run));
  passed += results.filter(Boolean).length;
  failed += results.filter((isGood) => !isGood).length;
  if (failed) break;
}
console.log(`\n${secondsSince(startedAt)} in all\n${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;

/** Prints the output of a step only when it fails. */
function run({ name, command, help }: Step): Promise<boolean> {
  const start = Date.now();
  const child = spawn(command, { shell: true, stdio: ['ignore', 'pipe', 'pipe'] });
  const output: Buffer[] = [];
  child.stdout.on('data', (chunk: Buffer) => output.push(chunk));
  child.stderr.on('data', (chunk: Buffer) => output.push(chunk));
  return new Promise((resolve) => {
    child.on('close', (code) => {
      if (code === 0) {
        console.log(`✓ ${name} ${secondsSince(start)}`);
      } else {
        console.log(`\n✗ ${name} ${secondsSince(start)}: ${command}\n\n${Buffer.concat(output)}\n→ ${help}\n`);
      }
      resolve(code === 0);
    });
  });
}

function secondsSince(start: number): string {
  return `${((Date.now() - start) / 1000).toFixed(1)} s`;
}
