import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { figures } from '#test/bench/figure';
import { report } from '#test/bench/report';
import { nodeBundle } from './nodeBundle';

const RUN = 'test/bench/run.ts';

const wanted = process.argv.slice(2).join(' ');
const isWanted = (file: string) => readFileSync(file, 'utf8').includes(wanted);
const files = ['src', 'sandbox', 'test']
  .flatMap((folder) => readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`))
  .filter((file) => file.endsWith('.bench.ts') && isWanted(file))
  .sort();

// Replies take no time on their way here, so no figure counts frames in which the game only waits.
const env = { ...process.env, WAY_MS: '0' };

if (files.length) {
  const addressOf = await nodeBundle([RUN, ...files]);
  for (const file of files) {
    const args = ['--expose-gc', fileURLToPath(addressOf(RUN)), addressOf(file), wanted];
    if (spawnSync(process.execPath, args, { stdio: 'inherit', env }).status !== 0) process.exitCode = 1;
  }
}
if (isWanted('e2e/browserFigures.ts')) {
  await import('../e2e/browserFigures');
  for (const each of figures.filter(({ name }) => name.includes(wanted))) await report(each);
}
process.exit();
