import { parseArgs } from 'node:util';
import { startWorld } from '#sandbox/startWorld';
import { launchBrowser } from '../scripts/browser';
import { builtClient } from './builtClient';
import { openSamplePage } from './openSamplePage';
import { takePicture } from './takePicture';

const { positionals: names, values } = parseArgs({
  allowPositionals: true,
  options: { size: { type: 'string', default: '720x1280' }, wait: { type: 'string', default: '0' } },
});
const [width, height] = values.size.split('x').map(Number);
if (!names.length || !width || !height) {
  console.error('npx tsx e2e/shot.ts <SampleOrView> … [--size 720x1280] [--wait 0]');
  process.exit(2);
}

const [world, browser] = await Promise.all([startWorld(builtClient), launchBrowser()]);
try {
  const opened = await openSamplePage(browser, world.address, { viewport: { width, height } });
  for (const name of names) {
    const errors = await takePicture(opened, name, Number(values.wait));
    console.log(`e2e/out/${name}.png${errors.length ? `, with ${errors.length} errors` : ''}`);
  }
  process.exitCode = opened.errors.length ? 1 : 0;
} finally {
  await browser.close();
  await world.close();
}
process.exit();
