import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { startWorld } from '#sandbox/startWorld';
import { launchBrowser } from '../scripts/browser';
import { builtClient } from './builtClient';
import { openSamplePage } from './openSamplePage';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: { size: { type: 'string', default: '720x1280' }, wait: { type: 'string', default: '300' } },
});
const [name] = positionals;
const [width, height] = values.size.split('x').map(Number);
if (!name || !width || !height) {
  console.error('npx tsx e2e/shot.ts <SampleName> [--size 720x1280] [--wait 300]');
  process.exit(2);
}

const world = await startWorld(builtClient);
const browser = await launchBrowser();
try {
  const { page, errors } = await openSamplePage(browser, world.address, { width, height });
  await page.evaluate((sample) => window.samplePage.open(sample), name).catch((error) => errors.push(String(error)));
  await page.waitForTimeout(Number(values.wait));
  const picture = `e2e/out/${name}.png`;
  mkdirSync('e2e/out', { recursive: true });
  await page.screenshot({ path: picture });
  console.log(errors.length ? `${picture}, with ${errors.length} errors` : picture);
  process.exitCode = errors.length ? 1 : 0;
} finally {
  await browser.close();
  await world.close();
}
process.exit();
