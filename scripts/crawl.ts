import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { Findings } from '#test/crawl/Findings';
import type { ShardOrder, ShardResult } from '#test/crawl/shard';
import { nodeBundle } from './nodeBundle';

const SHARD = 'test/crawl/shard.ts';
const MONKEY = 'test/crawl/monkey/run.ts';
const WHOLE_DEPTH = '99';

const { positionals: uiIds, values } = parseArgs({
  allowPositionals: true,
  options: {
    depth: { type: 'string', default: WHOLE_DEPTH },
    stage: { type: 'string' },
    channel: { type: 'string' },
    processes: { type: 'string', default: String(availableParallelism()) },
    'bad-line': { type: 'boolean', default: false },
    monkey: { type: 'string' },
    gestures: { type: 'string', default: '1000' },
  },
});
if (values.monkey) {
  const child = fork(fileURLToPath((await nodeBundle([MONKEY]))(MONKEY)), [values.monkey, values.gestures], {
    execArgv: ['--enable-source-maps'],
  });
  process.exit(await new Promise<number>((resolve) => child.once('exit', (code) => resolve(code ?? 1))));
}
const { channel, 'bad-line': isLineBad, stage = isLineBad ? 'veteran' : 'new,veteran' } = values;
const count = Math.min(Number(values.processes), uiIds.length ? Math.ceil(uiIds.length / 4) : Infinity);
const depth = Number(values.depth);
const order = { count, uiIds, stages: stage.split(','), channel, isLineBad, depth };
const shardFile = fileURLToPath((await nodeBundle([SHARD]))(SHARD));

const findings = new Findings();
const results = await crawl(order);
const { registeredViews = [], spendingCommands = [], withoutButton = {} } = results[0] ?? {};
const unseenViews = () => registeredViews.filter((view) => !findings.views.has(view));
// Windows that tapping didn't reach are opened directly.
if (!uiIds.length && !values.stage && !isLineBad && depth > 1) {
  results.push(...(await crawl({ ...order, stages: [], uiIds: unseenViews() })));
}
const crawled = new Set(results.flatMap((result) => result.uiIds));
const closed = uiIds.filter((uiId) => !crawled.has(uiId)).map((uiId) => `No player can open ${uiId}`);
findings.note('errors', closed, stage);

for (const [text, way] of findings.warnings) console.log(`! ${text}\n    ${way}`);
const missed = isLineBad ? spendingCommands.filter((command) => !findings.commands.has(command)) : unseenViews();
if (!uiIds.length && missed.length) {
  const text = `Never reached: ${missed.sort().join(' ')}`;
  // After the whole crawl on a bad line, a command that was never tried is an error: it needs a journey in the hints.
  if (isLineBad && values.depth === WHOLE_DEPTH) findings.note('errors', [text], stage);
  else console.log(`\n${text}`);
}
if (isLineBad && !uiIds.length) {
  console.log('\nNo button sends');
  for (const [reason, excused] of Object.entries(withoutButton)) {
    console.log(`  ${excused}: ${reason}`);
    const wrongly = excused.split(' ').filter((command) => findings.commands.has(command));
    if (wrongly.length) findings.note('errors', [`Has a button after all: ${wrongly.join(' ')}`], stage);
  }
}
if (isLineBad && uiIds.length) console.log(`\nTried: ${[...findings.commands.keys()].sort().join(' ')}`);
for (const [text, way] of findings.errors) console.log(`\n✗ ${way}\n  ${text}`);
const { views, commands, taps, errors, warnings } = findings;
const buttons = [...commands.values()].reduce((sum, { size }) => sum + size, 0);
const reached = isLineBad
  ? `${commands.size} of ${spendingCommands.length} commands by ${buttons} buttons`
  : `${views.size} views`;
console.log(`\n${crawled.size} UI ids, ${reached}, ${taps} taps: ${errors.size} errors, ${warnings.size} warnings`);
process.exitCode = errors.size ? 1 : 0;

async function crawl(whole: Omit<ShardOrder, 'index'>): Promise<ShardResult[]> {
  const parts = await Promise.all(Array.from({ length: whole.count }, (_, index) => runShard({ ...whole, index })));
  for (const part of parts) findings.add(part.findings);
  return parts;
}

function runShard(shard: ShardOrder): Promise<ShardResult> {
  const child = fork(shardFile, [JSON.stringify(shard)], {
    execArgv: ['--enable-source-maps', '--max-semi-space-size=64'],
    serialization: 'advanced',
  });
  return new Promise((resolve, reject) => {
    child.once('message', resolve);
    child.once('close', (code) => reject(new Error(`A part of the crawl ended with ${code}`)));
  });
}
