import { fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { nodeBundle } from './nodeBundle';

const PLAYER = 'test/road/week/run.ts';

const { values } = parseArgs({
  options: {
    days: { type: 'string', default: '7' },
    stage: { type: 'string', default: 'new' },
    seed: { type: 'string', default: '1' },
  },
});
const { days, stage, seed } = values;
const child = fork(fileURLToPath((await nodeBundle([PLAYER]))(PLAYER)), [days, stage, seed], {
  execArgv: ['--enable-source-maps', '--max-semi-space-size=64'],
});
child.once('exit', (code) => process.exit(code ?? 1));
